import { useEffect, useEffectEvent } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { Logger } from '@/foundation/logger'
import { isMember } from '../../../policy/isMember'
import type { Concerned } from './feature'

/** The member, when no profile is named. A profile that isn't of the household closes the screen. */
export function usePersonConcerned({ notification, insuranceProfileId }: Concerned = {}) {
  const userId = useCurrentUserId()
  const close = useCloseScreen()
  const { data, error, isSuccess, isFetching, refetch } = useBeneficiariesQuery(userId)
  const profileId = notification?.insuranceProfileId ?? insuranceProfileId
  const person = data?.find((one) =>
    profileId === undefined ? isMember(one, userId) : one.insuranceProfileId === profileId,
  )

  const leave = useEffectEvent(() => {
    Logger.error('An error happened while loading the beneficiary', { error })
    close()
  })
  // A saved household may be older than the person's arrival.
  const isUnknown = isSuccess && !isFetching && !person
  useEffect(() => {
    if (isUnknown) leave()
  }, [isUnknown])

  const isForMember = isMember(person, userId)
  return {
    person,
    isForMember,
    beneficiaryFirstName: isForMember ? undefined : person?.firstName,
    error,
    refetch,
  }
}
