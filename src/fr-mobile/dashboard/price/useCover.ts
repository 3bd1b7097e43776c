import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import {
  usePolicyContractQuery,
  usePolicyOptionSettingsQuery,
  useUserPolicyQuery,
} from '@/api-sdk/fr/insurance/policies'
import { useBaseAndOptionCostsQuery } from '../../pricing/BaseAndOptionsCosts'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { getPricingDate } from '../../pricing/pricingDate'

/** The member's cover and its price. `data` is missing until all of it is known, and null without a policy. */
export function useCover() {
  const userId = useCurrentUserId()
  const member = useInsuranceProfileQuery(userId)
  const policy = useUserPolicyQuery(userId)
  const policyId = policy.data?.id
  const contract = usePolicyContractQuery(policyId)
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined)
  const family = useNonEndedNorCancelledBeneficiariesQuery(userId)
  const options = usePolicyOptionSettingsQuery(policyId)
  const costs = useBaseAndOptionCostsQuery({
    costsSource: { policyId },
    beneficiaries: [],
    includeBeneficiaries: true,
    onDate: getPricingDate(policy.data ?? undefined),
  })
  const queries = [member, policy, contract, plan, family, options, costs]

  if (policy.data === null) return { data: null, queries }
  if (!member.data || !policy.data || !family.data) return { data: undefined, queries }
  if (!contract.data || !plan.data || !options.data || !costs.data) return { data: undefined, queries }
  return {
    data: {
      member: member.data,
      policy: policy.data,
      contract: contract.data,
      plan: plan.data,
      family: family.data,
      options: options.data,
      costs: costs.data,
    },
    queries,
  }
}

export type Cover = NonNullable<ReturnType<typeof useCover>['data']>
