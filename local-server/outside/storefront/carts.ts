import { deliveryFees, products } from './products'

interface Line {
  id: string
  variantId: number
  quantity: number
}

export interface Cart {
  id: string
  lines: Line[]
  codes: string[]
}

/** A cart that was paid. */
export interface SoldOrder {
  id: string
  soldAt: string
  lines: Line[]
  subtotal: number
  discount: number
  delivery: number
}

const cents = (euros: number) => Math.round(euros * 100)

/** A tenth of a euro to ten euros. Each value has a code, such as "BAIES-23" for 2.30 €. */
export const discounts = Array.from({ length: 100 }, (_, index) => ({
  amount: (index + 1) / 10,
  code: `BAIES-${index + 1}`,
}))

export const variantOf = (variantId: number) =>
  products
    .flatMap((product) => product.variants.map((variant) => ({ product, variant })))
    .find(({ variant }) => variant.id === variantId)

/** The carts of everybody, and what became of them: `const carts = world.state(storefrontCarts)`. */
export function storefrontCarts() {
  const carts = new Map<string, Cart>()
  const sold: SoldOrder[] = []
  const soldOut = new Set<number>()
  let last = 0
  const nextId = () => (last += 1)

  const subtotalOf = ({ lines }: Cart) =>
    lines.reduce(
      (sum, { variantId, quantity }) => sum + cents(variantOf(variantId)?.variant.price ?? 0) * quantity,
      0,
    ) / 100

  /** One code counts, and never for more than the cart costs. */
  function discountOf(cart: Cart) {
    const found = discounts.find(({ code }) => cart.codes.includes(code))
    return Math.min(found?.amount ?? 0, subtotalOf(cart))
  }

  const deliveryOf = (cart: Cart) =>
    cents(subtotalOf(cart) - discountOf(cart)) >= cents(deliveryFees.freeFrom) ? 0 : deliveryFees.fee

  function add(cart: Cart, variantId: number, quantity: number) {
    const same = cart.lines.find((line) => line.variantId === variantId)
    if (same) same.quantity += quantity
    else cart.lines.push({ id: `gid://shopify/CartLine/${nextId()}`, variantId, quantity })
  }

  return {
    sold,
    soldOut,
    find: (id: string) => carts.get(id),
    create() {
      // Whoever knows the key may read the cart and pay it.
      const cart: Cart = {
        id: `gid://shopify/Cart/${nextId()}?key=${crypto.randomUUID()}`,
        lines: [],
        codes: [],
      }
      carts.set(cart.id, cart)
      return cart
    },
    /** The storefront forgets carts that were left for long. */
    loseAll: () => carts.clear(),
    add,
    subtotalOf,
    discountOf,
    /** Gives nothing for a cart that was sold already, or holds nothing. */
    sell(id: string): SoldOrder | undefined {
      const cart = carts.get(id)
      if (!cart?.lines.length) return undefined
      carts.delete(id)
      const order: SoldOrder = {
        id: `gid://shopify/Order/${6000 + nextId()}`,
        soldAt: new Date().toISOString(),
        lines: cart.lines,
        subtotal: subtotalOf(cart),
        discount: discountOf(cart),
        delivery: deliveryOf(cart),
      }
      sold.push(order)
      return order
    },
  }
}
