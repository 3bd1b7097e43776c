import { use } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import {
  useCreatePolicyMutation,
  useEmployeeCompletedOnboardingMutation,
  useUpdatePolicyMutation,
  useUserPolicyQuery,
} from '@/api-sdk/fr/insurance/policies'
import { useUserPendingOnboardingsQuery, useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { readToday } from '@/foundation/dates'
import { Logger } from '@/foundation/logger'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { FinishingContext } from '../finishing'
import { findPolicyToKeep } from './steps'

/** Gives a function that insures the employee and ends the onboarding. It may be tried again after any failure. */
export function useFinishOnboarding() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const { trackEvent } = useTracking()
  const finishingRef = use(FinishingContext)
  const { mutateAsync: createPolicy } = useCreatePolicyMutation()
  const { mutateAsync: updatePolicy } = useUpdatePolicyMutation()
  const { mutateAsync: complete } = useEmployeeCompletedOnboardingMutation()

  const logFailure = (action: string) => (error: unknown) => {
    const message = `Failed to ${action} employee policy while onboarding. Check to make sure the user's company is set.`
    Logger.error(message, { error, user_id: userId })
    throw error
  }

  async function finish() {
    // Never from the cache: a try whose answer was lost may have made the policy since.
    const queryKey = useUserPolicyQuery.getKey(userId)
    await sdk.queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
    const [policy, pending, profile, states] = await Promise.all([
      useUserPolicyQuery.fetch(sdk, userId),
      useUserPendingOnboardingsQuery.fetch(sdk, userId),
      useInsuranceProfileQuery.fetch(sdk, userId),
      useUserStatesQuery.fetch(sdk, userId, false, false),
    ])

    async function create() {
      const job = pending.pendingEmployeeOnboarding
      if (!job || !profile) throw new Error('There is no contract to join')
      const { contractId, employmentId } = job
      const fields = { contractId, employmentId, insuranceProfileId: profile.id }
      const id = await createPolicy(fields).catch(logFailure('create'))
      trackEvent({ name: 'onboarding_finished', properties: { type: 'employee' } })
      return id
    }

    const kept = findPolicyToKeep({ policy, profile, states, pending }, readToday())
    if (kept) await updatePolicy({ policyId: kept.id }).catch(logFailure('update'))
    // Until the server knows, the gate leads back to the first step.
    const policyId = kept?.id ?? (await create())
    await complete({ policyId }).catch(logFailure('complete'))
    // The family step begins with them, and the former cover had others.
    await useBeneficiariesQuery.fetch(sdk, userId).catch(() => {})
  }

  return async () => {
    finishingRef.current = true
    await finish().finally(() => (finishingRef.current = false))
  }
}
