import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import {
  usePolicyContractQuery,
  usePolicyOptionSettingsQuery,
  useUserPolicyQuery,
} from '@/api-sdk/fr/insurance/policies'
import { getNonEndedNorCancelledBeneficiaries } from '../../identity/family'
import { isPrimary } from '../../policy/enrollment'
import { useMyCoverPeriod } from '../../policy/useMyCoverPeriod'
import { usePayers } from '../../policy/usePayers'
import { BaseAndOptionsCosts, usePolicyCostsQuery } from '../../pricing/BaseAndOptionsCosts'
import { CostSum } from '../../pricing/Cost'
import { getPricedPeople, getPricingDate, getStayingPeople } from '../../pricing/pricingDate'

/**
 * The member's cover, its price and who pays it. `data` is missing until all of it is known, and null for somebody
 * without a policy, or whose cover is over: then `lastDay` tells since when.
 */
export function useCover() {
  const userId = useCurrentUserId()
  const member = useInsuranceProfileQuery(userId)
  const policy = useUserPolicyQuery(userId)
  const policyId = policy.data?.id
  const contract = usePolicyContractQuery(policyId)
  const plan = useHealthPlanQuery(contract.data?.currentPlanId, undefined)
  const household = useBeneficiariesQuery(userId)
  const options = usePolicyOptionSettingsQuery(policyId)
  const period = useMyCoverPeriod(policy.data)
  const pricedOn = getPricingDate({ startDate: period.firstDay ?? null, endDate: period.lastDay ?? null })
  const costs = usePolicyCostsQuery(policy.data, pricedOn)
  const payers = usePayers(policy.data)
  const queries = [member, policy, contract, plan, household, options, costs, ...payers.queries]

  if (policy.data === null) return { data: null, queries }
  if (!member.data || !policy.data || !household.data) return { data: undefined, queries }
  if (period.state === 'over') return { data: null, lastDay: period.lastDay, queries }
  if (!contract.data || !plan.data || !options.data || !costs.data || !payers.data)
    return { data: undefined, queries }
  const family = getNonEndedNorCancelledBeneficiaries(household.data)
  const priced = getPricedPeople(family, policy.data, pricedOn)
  const staying = getStayingPeople(family, policy.data, pricedOn)
  const later = staying.filter((person) => !priced.includes(person))
  const pricedCosts = new BaseAndOptionsCosts(
    costs.data.beneficiaries.filter(
      ({ base }) => !later.some(({ id }) => isSameId(id, base.extraInfo.enrollmentId)),
    ),
    costs.data.isCompany,
  )
  // Only the holder's account tells of an unpaid leave, so a relative reads the whole price, and not who pays it.
  const isShared = payers.data.isShared && isPrimary(member.data)
  const price = CostSum.sumMany(pricedCosts.beneficiaries.map((person) => person.base))
  const base = isShared ? price : price.withoutParticipation()
  return {
    data: {
      member: member.data,
      policy: policy.data,
      /** The member's own: a relative may join later than the holder. */
      period,
      payers: { ...payers.data, isShared },
      payersOn: payers.payersOn,
      contract: contract.data,
      plan: plan.data,
      family,
      /** Those of the family who have yet to join, and cost nothing until then. */
      later,
      options: options.data,
      pricedOn,
      costs: pricedCosts,
      /** What the household costs the member without its option. */
      base,
      /** Its holder pays nothing of that. */
      isBaseFree: payers.data.holder === 'nobody' || base.isFreeAfterDiscount(),
    },
    queries,
  }
}

export type Cover = NonNullable<ReturnType<typeof useCover>['data']>
