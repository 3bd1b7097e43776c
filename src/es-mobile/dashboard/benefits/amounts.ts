import type { NurseryInstallmentPlan, NurseryOverview, UserBenefitsBalance } from '@/api-sdk/es/benefits'
import { hasEnded } from '@/foundation/dates'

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

/** Without a day, every plan counts. */
const runsOn = (day: string | null | undefined, { startDate, endDate }: NurseryInstallmentPlan) =>
  !day || ((startDate ?? day) <= day && day <= (endDate ?? day))

/** The server may call a plan active for some time after its last day. */
export const isPlanned = ({ status, endDate }: NurseryInstallmentPlan, today: string) =>
  (status === 'active' || status === 'not_started') && !(endDate && hasEnded(endDate, today))

/** The most that one month costs: next year's plan for a child is there before this year's has ended. */
export function nurseryAmounts({ installmentPlans, monthlyAllowance }: NurseryOverview, today: string) {
  const plans = installmentPlans.filter((plan) => isPlanned(plan, today))
  const costs = plans.map(({ startDate }) =>
    plans
      .filter((plan) => runsOn(startDate, plan))
      .reduce((sum, { monthlyAmount }) => sum + monthlyAmount, 0),
  )
  const monthlyPayments = Math.max(0, ...costs)
  const [lastDay, ...others] = new Set(plans.map(({ endDate }) => endDate ?? undefined))
  return {
    monthlyPayments,
    fromAllowance: Math.min(monthlyPayments, monthlyAllowance ?? 0),
    /** Only where all plans end together: once one has ended, a month costs less. */
    lastDay: others.length ? undefined : lastDay,
  }
}
