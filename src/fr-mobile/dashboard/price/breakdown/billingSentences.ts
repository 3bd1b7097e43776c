import { BilledEntity } from '@/api-sdk/fr/enums/policies'
import type { CostBillingDetails } from './simulatedCostsToCostBreakdown'

const TEXTS = 'frShared:costs.memberDisplay.costBreakdown'

/** How an employee pays for the base or for the option: the keys of one or two sentences. */
export function getBillingSentences(details: CostBillingDetails) {
  const { source, withBeneficiaries, contractBillingDetails, policyBillingDetails } = details
  const family = withBeneficiaries ? 'withBeneficiaries' : 'withoutBeneficiaries'
  if (policyBillingDetails.isInUnpaidLeaveAndCovered)
    return [`${TEXTS}.common.billingDetails.unpaidLeaveCovered.${family}`] as const
  if (source === 'option') {
    const isBilledToMember = contractBillingDetails.billingOfOptions === BilledEntity.Employee
    return [
      `${TEXTS}.option.billingDetails.${isBilledToMember ? 'directBilling' : 'deductedFromPayslip'}`,
    ] as const
  }
  const fromPayslip = `${TEXTS}.base.billingDetails.deductedFromPayslip` as const
  return policyBillingDetails.billingOfBeneficiary === BilledEntity.Employee
    ? ([fromPayslip, `${TEXTS}.base.billingDetails.billingOfBeneficiaries.${family}`] as const)
    : ([fromPayslip] as const)
}
