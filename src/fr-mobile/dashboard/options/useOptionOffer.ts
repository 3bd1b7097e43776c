import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useIsOptionAwaited } from '../../policy/awaitedOption'
import { useHealthPlanPolicy } from '../../policy/policyOptions'
import { usePayers } from '../../policy/usePayers'
import type { OptionOffer } from './choices'

/** Undefined until everything has answered, null for somebody without a policy. */
export function useOptionOffer() {
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const { policy, policyOptionSettings: settings, queries } = useHealthPlanPolicy(userId)
  const { data: payers, queries: billing } = usePayers(policy)
  const isAwaited = useIsOptionAwaited(policy?.id, settings?.hasOption)
  const member = profile.data
  const offer: OptionOffer | null | undefined =
    member === null || policy === null
      ? null
      : member && policy && settings && payers && { member, policy, settings, payers, isAwaited }
  return { offer, queries: [profile, ...queries, ...billing] }
}
