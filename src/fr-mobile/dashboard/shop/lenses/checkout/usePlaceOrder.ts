import { isRefusal } from '@/api-sdk/core'
import { useContactLensCartQuery, type ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import {
  useContactLensCreateOrderMutation,
  useContactLensOrdersQuery,
  type ContactLensOrder,
  type NewContactLensOrder,
} from '@/api-sdk/fr/contactLensOrders'
import { isOngoing } from '@/api-sdk/fr/eyewear'
import { useT } from '../../../../typed'
import { usePlaceOnce } from '../../optics/usePlaceOnce'

/** For which eye, and which lenses. An order that is made empties the cart, and what is put there again has new ids. */
const linesOf = ({ items }: ContactLensCart) =>
  items.map(({ type, product, variation, quantity }) => [type, product.id, variation?.sku, quantity])

interface Wanted {
  order: NewContactLensOrder
  /** Those that the member has seen. The server takes them from the cart. */
  lines: unknown
}

class CartChangedError extends Error {}

/** What is ordered, and what it costs. */
const asOrdered = (cart: ContactLensCart | undefined) =>
  JSON.stringify([cart?.outOfPocket, cart?.items.map(({ id, quantity }) => [id, quantity])])

/** Orders what is in the cart, as long as that is what the member has `seen`. */
export function usePlaceOrder(
  seen: ContactLensCart | undefined,
  onPlaced: (order: ContactLensOrder, isOutdated: boolean) => void,
) {
  const t = useT()
  const cart = useContactLensCartQuery()
  const orders = useContactLensOrdersQuery()
  const { mutateAsync } = useContactLensCreateOrderMutation()

  /** The server orders whatever the cart holds by then: another phone may have filled it, or used the allowance. */
  async function create({ order }: Wanted) {
    const { data, error } = await cart.refetch()
    if (error) throw error
    if (asOrdered(data) !== asOrdered(seen)) throw new CartChangedError()
    return mutateAsync(order)
  }

  async function explain(failure: unknown) {
    if (failure instanceof CartChangedError) return t('contactLens:checkout.confirmation.cartChanged')
    // An order that was made on another phone holds this one up for days.
    const isHeldUp =
      isRefusal(failure) && (await orders.refetch()).data?.some(({ status }) => isOngoing(status))
    return t(
      isHeldUp ? 'contactLens:cart.hasAnOngoingOrder' : 'contactLens:checkout.confirmation.defaultError',
    )
  }
  const { placeOrder, ...placing } = usePlaceOnce({ purchase: 'lenses', orders, create, onPlaced, explain })
  return {
    ...placing,
    placeOrder: (order: NewContactLensOrder) => placeOrder({ order, lines: seen && linesOf(seen) }),
  }
}
