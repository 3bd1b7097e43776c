import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isChild, isUnderAgeOf } from '../../../identity/family'

/** Nothing for a member without children. */
export function hasBabyAmong(beneficiaries: Pick<Beneficiary, 'type' | 'birthDate'>[] = []) {
  const children = beneficiaries.filter(isChild)
  return children.length ? children.some((child) => isUnderAgeOf(child, 3)) : undefined
}

/** What a space may know of the member, once it has loaded. */
export function useGetSpacesUserDataFR(enabled: boolean) {
  const userId = useCurrentUserId()
  const hasBaby = hasBabyAmong(useBeneficiariesQuery(userId, { enabled }).data)
  const user = useUserQuery(userId, { enabled }).data
  const isLoaded = Boolean(user)
  const { firstName, guessGender: gender } = user ?? {}
  return useMemo(
    () => (isLoaded ? { firstName, gender, hasBaby } : undefined),
    [isLoaded, firstName, gender, hasBaby],
  )
}
