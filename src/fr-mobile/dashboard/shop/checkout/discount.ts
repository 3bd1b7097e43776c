import type { ShopifyDiscount } from '@/api-sdk/fr/shop'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import type { ShopBerries } from '../../../shopping/berries'
import { cartSums } from '../../../shopping/cartSums'
import { toCents } from '../../../shopping/price'

// Berries pay a part of an order, in steps of 0.10 €. The storefront knows nothing of them: it has a ready-made code for
// each value. So the code on a cart is the only record of how many berries its order takes.

/** What the discount depends on, besides the cart. */
export interface Offer {
  /** Nothing when the shop sells without berries. */
  berries: ShopBerries | undefined
  discounts: readonly ShopifyDiscount[]
}

export const getEurosFromBerries = (berries: number, berriesPerEuro: number) =>
  Math.floor((10 * berries) / berriesPerEuro) / 10

export function getDiscountCodeFromBerries(
  berries: number,
  berriesPerEuro: number,
  discounts: readonly ShopifyDiscount[],
) {
  const euros = getEurosFromBerries(berries, berriesPerEuro)
  return discounts.find(({ amount }) => amount === euros)?.code
}

/** All in berries. They pay a tenth of the order at most, raised to the next whole euro. */
export function getBerriesDiscountMinMaxSteps(orderAmount: number, berries: number, berriesPerEuro: number) {
  const discountSteps = Math.floor(berriesPerEuro / 10)
  const ofOrder = Math.ceil(toCents(orderAmount) / 1000) * berriesPerEuro
  const held = discountSteps && Math.floor(berries / discountSteps) * discountSteps
  return { discountSteps, minBerries: discountSteps, maxBerries: Math.min(ofOrder, held) }
}

/** The fewest berries that buy it. */
const costOf = ({ amount }: ShopifyDiscount, berriesPerEuro: number) =>
  Math.ceil((Math.round(10 * amount) * berriesPerEuro) / 10)

/** The numbers of berries that the member can choose for this cart, the lowest first. Each buys something. */
export function choicesFor(cart: ShopCart, { berries, discounts }: Offer) {
  if (!berries) return []
  const { amount, berriesPerEuro } = berries
  const { minBerries, maxBerries } = getBerriesDiscountMinMaxSteps(
    cartSums(cart).lines / 100,
    amount,
    berriesPerEuro,
  )
  const costs = discounts.map((discount) => costOf(discount, berriesPerEuro))
  return [...new Set(costs)].filter((cost) => cost >= minBerries && cost <= maxBerries).sort((a, b) => a - b)
}

/** The berries that the cart's discount takes: none for a code that takes nothing off. */
export function berriesOn({ discountCodes = [] }: ShopCart, { berries, discounts }: Offer) {
  const applied = discounts.find(({ code }) =>
    discountCodes.some((one) => one.applicable && one.code === code),
  )
  return applied && berries ? costOf(applied, berries.berriesPerEuro) : 0
}

/** As many as were asked for, or what the cart still takes. */
export const nearestChoice = (choices: readonly number[], asked: number) =>
  choices.filter((choice) => choice <= asked).at(-1) ?? 0

/** The code that belongs on the cart now. Unless the member asks for another number, the berries on it stay. */
export function codeFor(cart: ShopCart, offer: Offer, asked = berriesOn(cart, offer)) {
  const berries = nearestChoice(choicesFor(cart, offer), asked)
  return offer.berries && getDiscountCodeFromBerries(berries, offer.berries.berriesPerEuro, offer.discounts)
}
