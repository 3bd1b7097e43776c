import type { BillingHistory } from '@/api-sdk/fr/individual/billingHistory'
import type { Contract, Plan } from '@/api-sdk/fr/records/contract'
import { addMonths, createDate, getFirstDayOfMonth, readToday } from '@/foundation/dates'

type Changes = readonly unknown[]

export const amendmentCanStartImmediately = (first: Changes, second: Changes) =>
  !first.length && !second.length

/** An amendment that can't start at once starts on the first of the month after next, and none before its contract. */
export function getAmendmentStartDate(
  { startDate, forceNextAmendmentOn }: Pick<Contract, 'startDate' | 'forceNextAmendmentOn'>,
  first: Changes,
  second: Changes,
) {
  const now = createDate(readToday())
  const usual = amendmentCanStartImmediately(first, second) ? now : getFirstDayOfMonth(addMonths(now, 2))
  const wanted = forceNextAmendmentOn ? createDate(forceNextAmendmentOn) : usual
  const contractStart = createDate(startDate)
  return contractStart > wanted ? contractStart : wanted
}

export const getFirstContractFromBillingHistory = (history: BillingHistory | null | undefined) =>
  history?.contractsBillingHistory[0]?.contract

export const computeChildrenPricingLabel = (isPack: boolean) => (isPack ? 'Pack enfants' : 'Enfant')

// Through functions, so that a "$" in a plan's name stays what it is.
export const renderProductContent = (template: string, plan: Pick<Plan, 'displayName' | 'minPrice'>) =>
  template
    .replace('{planDisplayName}', () => plan.displayName)
    .replace('{planMinPrice}', () => String((plan.minPrice ?? 0) / 100))
