import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useHealthCoverageQuery } from '@/api-sdk/fr/insurance/healthCoverage'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { getHeldOption, useHealthPlanPolicy } from '../../../policy/policyOptions'
import { useCoverageBundleVersion } from '../../../policy/useMyCoverage'

/**
 * The member's table in its first version, whose short codes the claims name, with the option if it ran on the day of the
 * care. Empty after a failure, and for a care from before the present cover.
 */
export function useClaimedGuarantees(careDate: string) {
  const userId = useCurrentUserId()
  const plan = useCoverageBundleVersion(userId)
  const { policy, policyOptionSettings: settings, queries } = useHealthPlanPolicy(userId)
  const careDay = careDate.slice(0, 10)
  const option = settings && getHeldOption(settings)
  const hadOption = getCoverPeriod(option, undefined, careDay).state === 'running'
  const isEarlier = careDay < (policy?.startDate?.slice(0, 10) ?? '')
  const bundleVersion = isEarlier ? undefined : plan.bundleVersion
  const coverage = useHealthCoverageQuery(
    { byHealthPlanBundleVersion: bundleVersion, healthPlanOption: hadOption ? option?.optionNumber : null },
    { enabled: Boolean(bundleVersion && settings) },
  )
  return {
    guarantees: listedSoFar(coverage.data?.renderedGuarantees),
    isEarlier,
    isLoading: [...plan.queries, ...queries, coverage].some(({ isLoading }) => isLoading),
  }
}
