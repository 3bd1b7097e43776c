import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import {
  useUserPendingOnboardingsQuery,
  useUserStatesWithDerivedDataQuery,
} from '@/api-sdk/fr/insurance/userStates'
import { useAddressQuery, useUserQuery } from '@/api-sdk/fr/profile/user'
import { useHasAgreed } from './agreedTerms'
import { findInvitedState, type ResumeState } from './steps'

/** `data` comes with the last of the five answers, and stays when one of them can't be refreshed. */
export function useResumeOnboardingStateQuery() {
  const userId = useCurrentUserId()
  const user = useUserQuery(userId)
  const insuranceProfile = useInsuranceProfileQuery(userId)
  const address = useAddressQuery(userId)
  const states = useUserStatesWithDerivedDataQuery(userId)
  const pending = useUserPendingOnboardingsQuery(userId)
  const queries = [user, insuranceProfile, address, states, pending]

  const hasAgreed = useHasAgreed(pending.data?.pendingEmployeeOnboarding)

  const { raw: userStates, derived } = states.data
  const data: ResumeState | undefined =
    user.data &&
    userStates &&
    pending.data &&
    insuranceProfile.data !== undefined &&
    address.data !== undefined
      ? {
          user: user.data,
          insuranceProfile: insuranceProfile.data,
          address: address.data,
          userStates,
          currentInvitedState: findInvitedState(userStates, pending.data),
          activeEmployeeState: derived.activeEmployeeState,
          activeExemptedState: derived.activeExemptedState,
          activeBeneficiaryState: derived.activeBeneficiaryState,
          isUnpaidLeave: Boolean(pending.data.pendingEmployeeOnboarding?.isUnpaidLeave),
          hasAgreed,
        }
      : undefined

  return {
    data,
    isInitialLoading: queries.some(({ isLoading }) => isLoading),
    error: queries.find(({ error }) => error)?.error,
    refetch: () => Promise.all(queries.map(({ refetch }) => refetch())),
  }
}

/** For the steps, which open only once all five answers are there. */
export function useResumeState() {
  const { data } = useResumeOnboardingStateQuery()
  if (!data) throw new Error('No resume state')
  return data
}
