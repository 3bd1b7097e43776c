import type { World } from '../../world'
import { deliveryFees } from './products'
import { storefrontStock } from './stock'

interface Line {
  id: string
  variantId: number
  quantity: number
}

export interface Cart {
  id: string
  lines: Line[]
  codes: string[]
  /** Whoever buys it, once the app has said so. */
  email?: string
}

/** A cart that was paid. */
export interface SoldOrder {
  id: string
  soldAt: string
  lines: Line[]
  subtotal: number
  discount: number
  delivery: number
  email?: string
}

const cents = (euros: number) => Math.round(euros * 100)

/** A tenth of a euro to ten euros. Each value has a code, such as "BAIES-23" for 2.30 €. */
export const discounts = Array.from({ length: 100 }, (_, index) => ({
  amount: (index + 1) / 10,
  code: `BAIES-${index + 1}`,
}))

/** Refuses a change of a cart, and names the field that was wrong. */
export class CartError extends Error {
  constructor(
    readonly field: string,
    message: string,
    readonly code = 'INVALID',
  ) {
    super(message)
  }
}

/** The carts of everybody, and what became of them: `const carts = world.state(storefrontCarts)`. */
export function storefrontCarts(world: World) {
  const stock = world.state(storefrontStock)
  const carts = new Map<string, Cart>()
  const sold: SoldOrder[] = []
  let last = 0
  const nextId = () => (last += 1)

  function isForSale(variantId: number) {
    const found = stock.variant(variantId)
    return found !== undefined && !stock.soldOut.has(found.product.id)
  }

  const subtotalOf = ({ lines }: Cart) =>
    lines.reduce(
      (sum, { variantId, quantity }) => sum + cents(stock.variant(variantId)?.variant.price ?? 0) * quantity,
      0,
    ) / 100

  /** Of several codes only the first counts, and never for more than the cart costs. */
  const discountOf = (cart: Cart) =>
    Math.min(discounts.find(({ code }) => code === cart.codes[0])?.amount ?? 0, subtotalOf(cart))

  const deliveryOf = (cart: Cart) =>
    cents(subtotalOf(cart) - discountOf(cart)) >= cents(deliveryFees.freeFrom) ? 0 : deliveryFees.fee

  function lineOf(cart: Cart, id: string) {
    const line = cart.lines.find((one) => one.id === id)
    if (!line) throw new CartError('lines', 'The merchandise line does not exist.')
    return line
  }

  return {
    sold,
    subtotalOf,
    discountOf,
    find: (id: string) => carts.get(id),
    create(): Cart {
      // Whoever knows the key may read the cart and pay it.
      return { id: `gid://shopify/Cart/${nextId()}?key=${crypto.randomUUID()}`, lines: [], codes: [] }
    },
    /** All of a change counts, or nothing of it. */
    change(cart: Cart, how: (cart: Cart) => void) {
      const changed = structuredClone(cart)
      how(changed)
      carts.set(cart.id, changed)
      return changed
    },
    /** The storefront forgets carts that were left for long. */
    loseAll: () => carts.clear(),

    /** What is sold out is no error: the cart gets a line of nothing. */
    add(cart: Cart, variantId: number, quantity: number) {
      if (!stock.variant(variantId) || quantity < 1)
        throw new CartError('lines', 'The merchandise does not exist.', 'MERCHANDISE_NOT_APPLICABLE')
      const added = isForSale(variantId) ? quantity : 0
      const same = cart.lines.find((line) => line.variantId === variantId)
      if (same) same.quantity += added
      else cart.lines.push({ id: `gid://shopify/CartLine/${nextId()}`, variantId, quantity: added })
    },
    /** Of what is no longer sold there can only be less. */
    setQuantity(cart: Cart, lineId: string, quantity: number) {
      const line = lineOf(cart, lineId)
      if (quantity < 0) throw new CartError('quantity', 'The quantity is not available.')
      if (quantity === 0) cart.lines = cart.lines.filter((one) => one !== line)
      else line.quantity = isForSale(line.variantId) ? quantity : Math.min(quantity, line.quantity)
    },
    remove(cart: Cart, lineId: string) {
      const line = lineOf(cart, lineId)
      cart.lines = cart.lines.filter((one) => one !== line)
    },
    /** Also one that nobody knows: it then takes nothing off. */
    setCodes(cart: Cart, codes: string[]) {
      cart.codes = codes
    },

    /** Gives nothing for a cart that was sold already, is empty, or holds what is no longer sold. */
    sell(id: string): SoldOrder | undefined {
      const cart = carts.get(id)
      const lines = cart?.lines.filter(({ quantity }) => quantity > 0)
      if (!cart || !lines?.length || !lines.every(({ variantId }) => isForSale(variantId))) return undefined
      carts.delete(id)
      const order: SoldOrder = {
        id: `gid://shopify/Order/${6000 + nextId()}`,
        soldAt: new Date().toISOString(),
        lines,
        subtotal: subtotalOf(cart),
        discount: discountOf(cart),
        delivery: deliveryOf(cart),
        email: cart.email,
      }
      sold.push(order)
      return order
    },
  }
}
