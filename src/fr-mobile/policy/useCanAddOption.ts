import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useIsOptionAwaited } from './awaitedOption'
import { isOptionFlowEnabled, useHealthPlanPolicy } from './policyOptions'

/** Whether what an option would pay is worth telling: the member could take one or, if `canUpgrade` is on, a higher one. */
export function useCanAddOption(canUpgrade = false) {
  const userId = useCurrentUserId()
  const member = useInsuranceProfileQuery(userId).data
  const { policy, policyOptionSettings: settings } = useHealthPlanPolicy(userId)
  const isAwaited = useIsOptionAwaited(policy?.id, settings?.hasOption)
  const isOffered = Boolean(settings?.contract.options.length)
  return isOffered && !isAwaited && isOptionFlowEnabled(member, policy, settings, canUpgrade)
}
