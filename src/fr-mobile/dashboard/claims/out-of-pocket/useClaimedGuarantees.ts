import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useHealthCoverageQuery } from '@/api-sdk/fr/insurance/healthCoverage'
import { useHealthPlanPolicy } from '../../../policy/policyOptions'
import { useCoverageBundleVersion } from '../../../policy/useMyCoverage'

/** The member's table in its first version, whose short codes the claims name. Empty after a failure. */
export function useClaimedGuarantees() {
  const userId = useCurrentUserId()
  const plan = useCoverageBundleVersion(userId)
  const options = useHealthPlanPolicy(userId)
  const coverage = useHealthCoverageQuery(
    { byHealthPlanBundleVersion: plan.bundleVersion, healthPlanOption: options.healthPlanOption ?? null },
    { enabled: Boolean(plan.bundleVersion && options.isLoadedPolicyOptionSettings) },
  )
  return {
    guarantees: listedSoFar(coverage.data?.renderedGuarantees),
    isLoading: [...plan.queries, ...options.queries, coverage].some(({ isLoading }) => isLoading),
  }
}
