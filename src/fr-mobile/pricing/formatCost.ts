import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { AmountSource, type Cost } from './Cost'

interface Options {
  /** True unless given. */
  discounted?: boolean
  localeOverride?: string
}

const formatterOf =
  (source: AmountSource) =>
  (cost: Cost | null | undefined, { discounted = true, localeOverride }: Options = {}) => {
    if (!cost) return undefined
    const { min, max } = cost.bounds(source, discounted)
    const money = (cents: number) =>
      formatCentsAmountWithCurrency(cents, null, { currency: cost.currency, locale: localeOverride })
    return min === max ? money(min) : `${money(min)} - ${money(max)}`
  }

/** What the member pays. */
export const formatCost = formatterOf(AmountSource.Member)
/** Throws for a cost without participation. */
export const formatCostParticipation = formatterOf(AmountSource.Participation)
export const formatTotalCost = formatterOf(AmountSource.Total)
