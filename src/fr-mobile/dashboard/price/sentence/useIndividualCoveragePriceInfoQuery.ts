import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import type { Contract } from '@/api-sdk/fr/records/contract'
import {
  getBeneficiaryCostRowDataWithDiscounts,
  type CoveredPerson,
} from '../../../pricing/household/employeeCosts'
import type { IndividualCoveragePriceInfo } from './getCoveragePriceBreakdownTexts'

/** What an individual contract costs, without discounts and options. `data` is missing until all is known. */
export function useIndividualCoveragePriceInfoQuery(
  beneficiaries: CoveredPerson[] | undefined,
  contract: Contract | undefined,
) {
  const plan = useHealthPlanQuery(contract?.currentPlanId)

  function getPriceInfo(): IndividualCoveragePriceInfo | undefined {
    const prices = contract?.priceRules
    if (!beneficiaries || !prices || !plan.data) return undefined
    const { totals, perBeneficiary } = getBeneficiaryCostRowDataWithDiscounts(beneficiaries, contract)
    return {
      costBreakdown: {
        totalCost: totals.individualCost,
        primaryCost: prices.primaryPrice,
        partnerCost: prices.partnerPrice,
        childCost: prices.childPrice,
      },
      coverageDetails: { planFullDisplayName: plan.data.fullDisplayName },
      perBeneficiary,
    }
  }

  return { data: getPriceInfo(), queries: [plan] }
}
