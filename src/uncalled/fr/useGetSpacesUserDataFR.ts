import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { getBabies, isChild, type Relative } from '@/fr-mobile/identity/family'
import { getOwnChildren } from '@/fr-mobile/policy/ownChildren'

/** Nothing for a member without children. */
export function hasBabyAmong(relatives: readonly Relative[] = []) {
  return relatives.some(isChild) ? getBabies(relatives).length > 0 : undefined
}

/** What a space may know of the member, once it has loaded. */
export function useGetSpacesUserDataFR(enabled: boolean) {
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId, { enabled }).data
  const hasBaby = hasBabyAmong(family && getOwnChildren(family, userId))
  const user = useUserQuery(userId, { enabled }).data
  return useMemo(
    () => user && { firstName: user.firstName, gender: user.guessGender, hasBaby },
    [user, hasBaby],
  )
}
