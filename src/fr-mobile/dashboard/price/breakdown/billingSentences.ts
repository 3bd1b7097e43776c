import type { CostBillingDetails } from './simulatedCostsToCostBreakdown'

const TEXTS = 'frShared:costs.memberDisplay.costBreakdown'

/**
 * How an employee pays for the base or for the option: the keys of one or two sentences. Nothing is taken while an unpaid
 * leave waits for its mandate.
 */
export function getBillingSentences({ payers, source, withBeneficiaries }: CostBillingDetails) {
  if (payers.awaitsMandate) return []
  const family = withBeneficiaries ? 'withBeneficiaries' : 'withoutBeneficiaries'
  if (!payers.isShared) return [`${TEXTS}.common.billingDetails.unpaidLeaveCovered.${family}`] as const
  if (source === 'option') {
    const way = payers.option === 'account' ? 'directBilling' : 'deductedFromPayslip'
    return [`${TEXTS}.option.billingDetails.${way}`] as const
  }
  const fromPayslip = `${TEXTS}.base.billingDetails.deductedFromPayslip` as const
  return payers.relatives === 'account'
    ? ([fromPayslip, `${TEXTS}.base.billingDetails.billingOfBeneficiaries.${family}`] as const)
    : ([fromPayslip] as const)
}
