import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useHealthCoverageQuery } from '@/api-sdk/fr/insurance/healthCoverage'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { useUserStateContractQuery } from '@/api-sdk/fr/insurance/userStates'
import { useHealthPlanPolicy } from './policyOptions'
import { useInsuredState } from './useInsuredState'
import { useIsCoveredNowOrLater } from './useMyCoverPeriod'

/** What names a coverage table. */
export interface PlanVersion {
  bundleVersion?: string | null
  option?: number | null
}

export const useGuaranteesQuery = ({ bundleVersion, option }: PlanVersion) =>
  useHealthCoverageQuery(
    { byHealthPlanBundleVersion: bundleVersion, healthPlanOption: option ?? null, version: 2 },
    { enabled: Boolean(bundleVersion) },
  )

export function useCoverageBundleVersion(userId: Id | null | undefined) {
  const state = useInsuredState(userId)
  const contract = useUserStateContractQuery({ userId, userStateId: state.data?.id })
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined)
  return {
    bundleVersion: plan.data?.bundleVersion,
    isLoadedHealthPlan: plan.data !== undefined,
    /** For a screen that shows their failure and asks again. */
    queries: [state, contract, plan],
  }
}

/** The signed-in member's guarantees. They wait for the option: the figures without it would mislead. */
export function useMyCoverage() {
  const userId = useCurrentUserId()
  const plan = useCoverageBundleVersion(userId)
  const options = useHealthPlanPolicy(userId)
  const isOptionKnown = options.isLoadedPolicyOptionSettings || (options.isPolicyLoaded && !options.policy)
  const version = {
    bundleVersion: isOptionKnown ? plan.bundleVersion : undefined,
    option: options.healthPlanOption,
  }
  const coverage = useGuaranteesQuery(version)
  const queries = [...plan.queries, ...options.queries, coverage]
  const failed = queries.filter(({ isError }) => isError)
  const isWaiting = queries.some(({ isPending, fetchStatus }) => isPending && fetchStatus !== 'idle')
  return {
    ...version,
    healthCoverage: coverage.data,
    guarantees: coverage.data?.renderedGuaranteesV2,
    /** There are no guarantees, and none will come without `retry`. */
    isError: !coverage.data && failed.length > 0,
    /** Everything has answered, and the member has no plan. */
    hasNoPlan: !coverage.data && !failed.length && !isWaiting,
    isIncomplete: coverage.isIncomplete,
    retry: () =>
      Promise.all(queries.filter((one) => one.isError || one.isIncomplete).map(({ refetch }) => refetch())),
  }
}

/** The same for a care to come: a cover that is over promises nothing more. */
export function useCoverageAhead(): Partial<ReturnType<typeof useMyCoverage>> {
  const coverage = useMyCoverage()
  return useIsCoveredNowOrLater() ? coverage : {}
}
