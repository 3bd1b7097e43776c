// The member's cart of contact lenses and solutions. Amounts are in cents.
import { useIsMutating, type Mutation, type QueryClient } from '@tanstack/react-query'
import { isSameId } from '../core/cache/keys'
import { mutation, query, url, wholeList } from '../core/endpoints'
import { isRefusal, UnconfirmedError } from '../core/errors'
import { ifMissing, shaped } from '../core/shape'
import { orUnconfirmed, sendOrFind } from '../core/sendAndCheck'
import { boughtProductShape, type BoughtProduct, type ContactLensVariation } from './contactLenses'

export const CONTACT_LENS_CART_QUERY_KEY = 'CONTACT_LENS_CART'

export const ContactLensCartItemType = {
  LeftEye: 'left_eye',
  RightEye: 'right_eye',
  Solution: 'solution',
} as const
export type ContactLensCartItemType = (typeof ContactLensCartItemType)[keyof typeof ContactLensCartItemType]

export interface ContactLensCartLine {
  id: number
  type: ContactLensCartItemType
  product: BoughtProduct
  variation?: ContactLensVariation | null
  /** Boxes. */
  quantity: number
  /** Of one box. */
  unitPrice: number
}

export interface ContactLensCart {
  items: ContactLensCartLine[]
  totalAmount: number
  /** What the allowance pays. */
  coveredAmount: number
  /** What is left to the member. */
  outOfPocket: number
}

export const lineShape = {
  id: 'number',
  type: 'string',
  product: boughtProductShape,
  quantity: 'number',
  unitPrice: 'number',
} as const
export const sumsShape = { totalAmount: 'number', coveredAmount: 'number', outOfPocket: 'number' } as const

// Nobody may order a line that they don't see.
const cartShape = { items: ifMissing(wholeList(lineShape), []), ...sumsShape }

const CART = url<ContactLensCart>`/eyewear/contact_lens/cart`
export const useContactLensCartQuery = query(() => ({
  key: [CONTACT_LENS_CART_QUERY_KEY],
  get: CART,
  shape: cartShape,
}))

export interface NewCartItem {
  sku: string
  type: ContactLensCartItemType
  quantity: number
}

/** Its writes go one after the other, as each answers with the whole cart. */
const CART_WRITES = 'contact-lens-cart'
const isCartWrite = ({ options }: Pick<Mutation, 'options'>) => options.scope?.id === CART_WRITES

/** Until a change has arrived, the amounts are those of the cart before it. */
export const useIsLensCartChanging = () => useIsMutating({ predicate: isCartWrite }) > 0

/** The answer is the cart, unless the member has changed something since: that change shows already. */
async function putInPlace(cache: QueryClient, cart: ContactLensCart) {
  const writes = cache.getMutationCache().findAll({ status: 'pending', predicate: isCartWrite })
  if (writes.length > 1) return
  await cache.cancelQueries({ queryKey: [CONTACT_LENS_CART_QUERY_KEY] })
  cache.setQueryData([CONTACT_LENS_CART_QUERY_KEY], shaped(cart, cartShape))
}

/** How many boxes of it the cart holds. */
export const boxesOf = ({ items }: Pick<ContactLensCart, 'items'>, { sku, type }: NewCartItem) =>
  items.find((line) => line.type === type && (line.variation ?? line.product).sku === sku)?.quantity ?? 0

export const useContactLensAddItemsToCartMutation = mutation({
  ifLost: 'settled',
  inTurn: CART_WRITES,
  async send({ items }: { items: NewCartItem[] }, { api, cache, hasSessionEnded }) {
    const before = cache.getQueryData<ContactLensCart>([CONTACT_LENS_CART_QUERY_KEY])
    const cart = await sendOrFind(
      () => api.post<ContactLensCart>('/eyewear/contact_lens/cart/items', { items }),
      async (failure) => {
        if (isRefusal(failure)) return undefined
        if (!before) throw new UnconfirmedError()
        const now = await orUnconfirmed(api.get(CART))
        // More boxes of each show that only the answer was lost: a second try would order twice as much.
        return items.every((item) => boxesOf(now, item) > boxesOf(before, item)) ? now : undefined
      },
    )
    if (!hasSessionEnded()) await putInPlace(cache, cart)
    return cart
  },
  refresh: (_, __, error) => (error ? [[CONTACT_LENS_CART_QUERY_KEY]] : []),
})

type Lines = ContactLensCart['items']
const editLines = (edit: (items: Lines) => Lines, undo: (items: Lines, before: Lines) => Lines) => ({
  key: [CONTACT_LENS_CART_QUERY_KEY],
  to: (cart: ContactLensCart) => ({ ...cart, items: edit(cart.items) }),
  // Other lines may have changed meanwhile.
  restore: (now: ContactLensCart, before: ContactLensCart) => ({
    ...now,
    items: undo(now.items, before.items),
  }),
})

export const useContactLensRemoveItemFromCartMutation = mutation({
  ifLost: 'settled',
  inTurn: CART_WRITES,
  async send({ itemId }: { itemId: number }, { api, cache, hasSessionEnded }) {
    const cart = await sendOrFind(
      () => api.del<ContactLensCart>(url`/eyewear/contact_lens/cart/items/${itemId}`),
      async () => {
        const now = shaped(await api.get(CART), cartShape)
        return now.items.some(({ id }) => isSameId(id, itemId)) ? undefined : now
      },
    )
    if (!hasSessionEnded()) await putInPlace(cache, cart)
  },
  edits: ({ itemId }) => [
    editLines(
      (items) => items.filter(({ id }) => id !== itemId),
      (items, before) => before.filter(({ id }) => id === itemId || items.some((one) => one.id === id)),
    ),
  ],
  refresh: (_, __, error) => (error ? [[CONTACT_LENS_CART_QUERY_KEY]] : []),
})

const withQuantity = (items: Lines, itemId: number, quantity: number) =>
  items.map((item) => (item.id === itemId ? { ...item, quantity } : item))

export const useContactLensUpdateCartItemQuantityMutation = mutation({
  ifLost: 'again',
  inTurn: CART_WRITES,
  async send({ itemId, quantity }: { itemId: number; quantity: number }, { api, cache, hasSessionEnded }) {
    const cart = await api.patch<ContactLensCart>(
      url`/eyewear/contact_lens/cart/items/${itemId}/quantity/${quantity}`,
    )
    if (!hasSessionEnded()) await putInPlace(cache, cart)
  },
  edits: ({ itemId, quantity }) => [
    editLines(
      (items) => withQuantity(items, itemId, quantity),
      (items, before) =>
        withQuantity(items, itemId, before.find(({ id }) => id === itemId)?.quantity ?? quantity),
    ),
  ],
  refresh: (_, __, error) => (error ? [[CONTACT_LENS_CART_QUERY_KEY]] : []),
})
