import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { useToday } from '@/foundation/today'
import { getCoverPeriod } from './coverPeriod'

/** From when to when the signed-in member is covered by this policy. Without a policy, the cover counts as to come. */
export function useMyCoverPeriod(policy: Policy | null | undefined) {
  const { currentUserState: state } = useCurrentUserStateQuery(useCurrentUserId()).data
  // An employee's state ends with the job, and their cover may go on.
  return getCoverPeriod(policy, state?.type === 'beneficiary' ? state : undefined, useToday())
}
