import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { is100Multiple } from '../identity/frenchFormat'
import { AmountSource, type Cost } from './Cost'

interface Options {
  /** True unless given. */
  discounted?: boolean
  localeOverride?: string
  /** Those of `getCommonDigits`, where amounts stand together. */
  decimalDigits?: 0 | 2
}

/** Beside an amount with cents, a whole one has its decimals too. */
export const getCommonDigits = (cents: readonly number[]) => (cents.every(is100Multiple) ? 0 : 2)

const formatterOf =
  (source: AmountSource) =>
  (cost: Cost | null | undefined, { discounted = true, localeOverride, decimalDigits }: Options = {}) => {
    if (!cost) return undefined
    const { min, max } = cost.bounds(source, discounted)
    const money = (cents: number) =>
      formatCentsAmountWithCurrency(cents, decimalDigits, { currency: cost.currency, locale: localeOverride })
    return min === max ? money(min) : `${money(min)} - ${money(max)}`
  }

/** What the member pays. */
export const formatCost = formatterOf(AmountSource.Member)
/** Throws for a cost without participation. */
export const formatCostParticipation = formatterOf(AmountSource.Participation)
export const formatTotalCost = formatterOf(AmountSource.Total)
