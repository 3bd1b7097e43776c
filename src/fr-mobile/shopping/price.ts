import { formatAmountWithCurrency } from '@/foundation/money'

/** In units of the currency. The storefront and the insurer write amounts in any of these forms. */
export type ShopAmount = number | string | { amount: number | string; currencyCode?: string | null }

/** A currency that the amount itself names wins over the given one. */
export function formatShopPrice(value: ShopAmount, currency = 'EUR', digits?: number) {
  const money = typeof value === 'object' ? value : { amount: value }
  return formatAmountWithCurrency(Number(money.amount), digits, { currency: money.currencyCode ?? currency })
}

/** Sums of euros are worked out in whole cents: 3 × 15.20 less 5.60 would else fall just short of 40. */
export const toCents = (amount: number | string) => Math.round(Number(amount) * 100)
