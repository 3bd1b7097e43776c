import type { NurseryOverview, UserBenefitsBalance } from '@/api-sdk/es/benefits'

/** In cents. Only what is left of the allowance stops at 0. */
export function balanceAmounts(balance: UserBenefitsBalance) {
  const { spendingLimit, totalAllowance, consumedAllowance, consumedSalarySacrifice } = balance
  const spent = consumedAllowance + consumedSalarySacrifice
  const available = spendingLimit - spent
  const leftOfAllowance = Math.max(0, totalAllowance - consumedAllowance)
  return {
    available,
    leftOfAllowance,
    availableFromSalary: available - leftOfAllowance,
    spentShare: spendingLimit > 0 ? spent / spendingLimit : Number(spent > 0),
  }
}

export function nurseryAmounts({ installmentPlans, monthlyAllowance }: NurseryOverview) {
  const monthlyPayments = installmentPlans
    .filter(({ status }) => status === 'active' || status === 'not_started')
    .reduce((sum, { monthlyAmount }) => sum + monthlyAmount, 0)
  return { monthlyPayments, fromAllowance: Math.min(monthlyPayments, monthlyAllowance ?? 0) }
}
