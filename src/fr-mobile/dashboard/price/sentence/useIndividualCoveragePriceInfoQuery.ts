import { useHealthPlanQuery, usePriceRulesByPlanQuery } from '@/api-sdk/fr/insurance/plans'
import type { Contract } from '@/api-sdk/fr/records/contract'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { CoveredPerson } from '../../../pricing/household/employeeCosts'
import { getFreelancerBeneficiariesCostWithTotal } from '../../../pricing/household/householdCosts'
import { getContractPrices } from '../../../pricing/household/personPrices'
import type { IndividualCoveragePriceInfo } from './getCoveragePriceBreakdownTexts'

/** What an individual contract costs, without discounts and options. `data` is missing until all is known. */
export function useIndividualCoveragePriceInfoQuery(
  beneficiaries: CoveredPerson[] | undefined,
  contract: Contract | undefined,
  policy: Policy | null | undefined,
) {
  const plan = useHealthPlanQuery(contract?.currentPlanId)
  // The contract may name no price for a partner, who then pays by age.
  const rules = usePriceRulesByPlanQuery(contract?.currentPlanId)

  function getPriceInfo(): IndividualCoveragePriceInfo | undefined {
    const prices = contract && getContractPrices(contract, false)
    if (!beneficiaries || !policy || !prices || !plan.data) return undefined
    const costs = getFreelancerBeneficiariesCostWithTotal(policy, beneficiaries, contract, rules.data)
    if (costs.totalCost === null) return undefined
    return {
      costBreakdown: {
        totalCost: costs.totalCost,
        primaryCost: prices.primaryPrice,
        partnerCost: prices.partnerPrice,
        childCost: prices.childPrice,
      },
      coverageDetails: { planFullDisplayName: plan.data.fullDisplayName },
      // Where the total is known, so is each cost.
      perBeneficiary: costs.beneficiaries.map(({ firstName, cost }) => ({
        name: firstName,
        individualCost: cost ?? 0,
      })),
    }
  }

  return { data: getPriceInfo(), queries: [plan, rules] }
}
