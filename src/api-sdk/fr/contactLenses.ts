// Contact lenses and their solutions: the catalogue, the member's cart, and their orders. Amounts are in cents.
import { useIsMutating, type Mutation, type QueryClient } from '@tanstack/react-query'
import { currentLanguage } from '@/foundation/texts'
import {
  filtered,
  mutation,
  query,
  search,
  url,
  wholeList,
  type CallerOptions,
  type Id,
} from '../core/endpoints'
import { isRefusal } from '../core/errors'
import { sendOrFind } from '../core/sendAndCheck'
import { EYEWEAR_ELIGIBILITY_QUERY_KEY, type OpticalOrderStatus } from './eyewear'

export const CONTACT_LENS_CART_QUERY_KEY = 'CONTACT_LENS_CART'
export const CONTACT_LENS_FILTERS_QUERY_KEY = 'CONTACT_LENS_FILTERS'
export const CONTACT_LENS_ORDERS_QUERY_KEY = 'CONTACT_LENS_ORDERS'
export const CONTACT_LENS_PAYMENT_STATUS_QUERY_KEY = 'CONTACT_LENS_PAYMENT_STATUS'
export const CONTACT_LENS_PRODUCT_QUERY_KEY = 'CONTACT_LENS_PRODUCT'
export const CONTACT_LENS_PRODUCTS_QUERY_KEY = 'CONTACT_LENS_PRODUCTS'
export const CONTACT_LENS_SEARCH_SUGGESTIONS_QUERY_KEY = 'CONTACT_LENS_SEARCH_SUGGESTIONS'
export const CONTACT_LENS_VARIATION_QUERY_KEY = 'CONTACT_LENS_VARIATION'

export const ContactLensProductType = {
  ContactLensDaily: 'contact_lens_daily',
  ContactLensBiMonthly: 'contact_lens_bi_monthly',
  ContactLensMonthly: 'contact_lens_monthly',
  Solution: 'solution',
} as const
/** There are more kinds of lenses and solutions, which only their names tell apart. */
export type ContactLensProductType =
  (typeof ContactLensProductType)[keyof typeof ContactLensProductType] | (string & {})

export const ContactLensCartItemType = {
  LeftEye: 'left_eye',
  RightEye: 'right_eye',
  Solution: 'solution',
} as const
export type ContactLensCartItemType = (typeof ContactLensCartItemType)[keyof typeof ContactLensCartItemType]

/** What a lens corrects, and how it fits. */
export interface ContactLensCorrection {
  /** In dioptres, as is `cylinder`. */
  power?: number | null
  cylinder?: number | null
  /** In degrees. */
  axis?: number | null
  /** "low", "medium", "high", or dioptres. */
  addition?: string | number | null
  /** "N" for near and "D" for distance. */
  nd?: string | null
  /** In millimetres, as is `diameter`. */
  radius?: number | null
  diameter?: number | null
  color?: string | null
}

/** In the order in which they are shown. */
export const ORDERED_CONTACT_LENS_CORRECTION_TYPES = [
  'power',
  'cylinder',
  'axis',
  'addition',
  'nd',
  'radius',
  'diameter',
  'color',
] as const satisfies (keyof ContactLensCorrection)[]
export type CorrectionType = (typeof ORDERED_CONTACT_LENS_CORRECTION_TYPES)[number]

/** One lens of a product, as it can be ordered. */
export interface ContactLensVariation extends ContactLensCorrection {
  sku: string
}

export interface ContactLensProduct {
  id: number
  type: ContactLensProductType
  title: string
  subtitle?: string | null
  /** As the maker writes it: "opale et fils". */
  manufacturer?: string | null
  /** Of one box. */
  price: number
  image: { smallUri: string }
  maxQuantityToOrder: number
  /** Of a solution. A lens has one for each variation. */
  sku?: string | null
  solutionType?: string | null
  deliveryTimeInDays?: number | null
  /** The values in which a lens is made. */
  corrections?: { [Type in CorrectionType]?: (string | number)[] | null } | null
}

export interface ContactLensCartLine {
  id: number
  type: ContactLensCartItemType
  product: ContactLensProduct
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

export interface OrderDeliveryAddress {
  recipientName: string
  street: string
  /** Directions for the courier. */
  info?: string | null
  postalCode: string
  city: string
  country: string
}

export interface ContactLensOrder extends Omit<ContactLensCart, 'items'> {
  id: number
  status: OpticalOrderStatus
  createdAt: string
  firstName?: string | null
  items: (ContactLensCartLine & { status: OpticalOrderStatus })[]
  prescriptionId?: number | null
  address?: OrderDeliveryAddress | null
  contact?: { phone?: string | null } | null
  rating?: number | null
  trackingUrl?: string | null
  isInvoiced?: boolean | null
}

const productShape = {
  id: 'number',
  type: 'string',
  title: 'string',
  price: 'number',
  image: { smallUri: 'string' },
  maxQuantityToOrder: 'number',
} as const
const lineShape = {
  id: 'number',
  type: 'string',
  product: productShape,
  quantity: 'number',
  unitPrice: 'number',
} as const
const sumsShape = { totalAmount: 'number', coveredAmount: 'number', outOfPocket: 'number' } as const

const CART = url<ContactLensCart>`/eyewear/contact_lens/cart`
export const useContactLensCartQuery = query(() => ({
  key: [CONTACT_LENS_CART_QUERY_KEY],
  get: CART,
  // Nobody may order a line that they don't see.
  shape: { items: wholeList(lineShape), ...sumsShape },
}))

const productsQuery = query((type: string | undefined, withOutOfStock: boolean | undefined) => ({
  key: [CONTACT_LENS_PRODUCTS_QUERY_KEY, type, withOutOfStock],
  get: filtered<ContactLensProduct[]>('/eyewear/contact_lens/products', {
    type,
    with_out_of_stock: withOutOfStock || undefined,
  }),
  shape: [productShape],
}))
export const useContactLensProductsQuery = <Out = ContactLensProduct[]>({
  type,
  withOutOfStock,
  ...options
}: { type?: string; withOutOfStock?: boolean } & CallerOptions<ContactLensProduct[], Out> = {}) =>
  productsQuery(type, withOutOfStock, options)

export const useContactLensProductQuery = query((productId: Id) => ({
  key: [CONTACT_LENS_PRODUCT_QUERY_KEY, productId],
  get: url<ContactLensProduct>`/eyewear/contact_lens/products/${productId}`,
  shape: productShape,
}))

const variationShape = { sku: 'string' } as const

/** The lens of a product with these values. One that isn't made fails with status 404. */
export const useContactLensSearchProductVariationByCorrectionQuery = query(
  (productId: Id, correction: ContactLensCorrection) => ({
    key: [CONTACT_LENS_VARIATION_QUERY_KEY, productId, correction],
    get: search<ContactLensVariation>(url`/eyewear/contact_lens/products/${productId}/variations/search`, {
      ...correction,
    }),
    shape: variationShape,
  }),
)

export interface ScannedVariation extends ContactLensVariation {
  product: ContactLensProduct
}

/** By the number below the barcode of a box. */
export const useContactLensSearchVariationByEANQuery = query((ean: string) => ({
  key: [CONTACT_LENS_VARIATION_QUERY_KEY, 'ean', ean],
  get: url<ScannedVariation>`/eyewear/contact_lens/products/variations/search_by_ean/${ean}`,
  shape: { ...variationShape, product: productShape },
}))

/** The values that each section of the filters offers. */
export interface ContactLensFilters {
  durations: string[]
  lensTypes: string[]
  /** Makers. */
  labs: string[]
  models: string[]
}
export const useContactLensFiltersQuery = query(() => ({
  key: [CONTACT_LENS_FILTERS_QUERY_KEY],
  get: url<ContactLensFilters>`/eyewear/contact_lens/filters`,
  shape: { durations: ['string'], lensTypes: ['string'], labs: ['string'], models: ['string'] },
}))

export const useContactLensSearchSuggestionsQuery = query(() => ({
  key: [CONTACT_LENS_SEARCH_SUGGESTIONS_QUERY_KEY],
  get: url<string[]>`/eyewear/contact_lens/search/suggestions`,
  shape: ['string'],
}))

export interface NewCartItem {
  sku: string
  type: ContactLensCartItemType
  quantity: number
}

/** Its writes go one after the other, as each answers with the whole cart. */
const CART_WRITES = { scope: { id: 'contact-lens-cart' } }
const isCartWrite = ({ options }: Pick<Mutation, 'options'>) => options.scope?.id === CART_WRITES.scope.id

/** Until a change has arrived, the amounts are those of the cart before it. */
export const useIsLensCartChanging = () => useIsMutating({ predicate: isCartWrite }) > 0

/** The answer is the cart, unless the member has changed something since: that change shows already. */
async function putInPlace(cache: QueryClient, cart: ContactLensCart) {
  const writes = cache.getMutationCache().findAll({ status: 'pending', predicate: isCartWrite })
  if (writes.length > 1) return
  await cache.cancelQueries({ queryKey: [CONTACT_LENS_CART_QUERY_KEY] })
  cache.setQueryData([CONTACT_LENS_CART_QUERY_KEY], cart)
}

const boxesOf = ({ items }: ContactLensCart, { sku, type }: NewCartItem) =>
  items.find((line) => line.type === type && (line.variation ?? line.product).sku === sku)?.quantity ?? 0

const addItems = mutation({
  async send({ items }: { items: NewCartItem[] }, { api, cache, hasSessionEnded }) {
    const before = cache.getQueryData<ContactLensCart>([CONTACT_LENS_CART_QUERY_KEY])
    const cart = await sendOrFind(
      () => api.post<ContactLensCart>('/eyewear/contact_lens/cart/items', { items }),
      async (failure) => {
        if (!before || isRefusal(failure)) return undefined
        const now = await api.get(CART)
        // More boxes of each show that only the answer was lost: a second try would order twice as much.
        return items.every((item) => boxesOf(now, item) > boxesOf(before, item)) ? now : undefined
      },
    )
    if (!hasSessionEnded()) await putInPlace(cache, cart)
    return cart
  },
  refresh: (_, __, error) => (error ? [[CONTACT_LENS_CART_QUERY_KEY]] : []),
})
export const useContactLensAddItemsToCartMutation = () => addItems(CART_WRITES)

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

const removeItem = mutation({
  async send({ itemId }: { itemId: number }, { api, cache, hasSessionEnded }) {
    const cart = await api.del<ContactLensCart>(url`/eyewear/contact_lens/cart/items/${itemId}`)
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
export const useContactLensRemoveItemFromCartMutation = () => removeItem(CART_WRITES)

const withQuantity = (items: Lines, itemId: number, quantity: number) =>
  items.map((item) => (item.id === itemId ? { ...item, quantity } : item))

const updateQuantity = mutation({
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
export const useContactLensUpdateCartItemQuantityMutation = () => updateQuantity(CART_WRITES)

export const useContactLensOrdersQuery = query(() => ({
  key: [CONTACT_LENS_ORDERS_QUERY_KEY],
  get: url<ContactLensOrder[]>`/eyewear/contact_lens/orders`,
  shape: [
    {
      id: 'number',
      status: 'string',
      createdAt: 'string',
      items: [{ ...lineShape, status: 'string' }],
      ...sumsShape,
    },
  ],
}))

export interface NewContactLensOrder {
  address: OrderDeliveryAddress
  contact: { phone: string }
  gender: string
  firstName: string
  lastName: string
  prescriptionId: number | ''
}

const changedByOrders = () => [
  [CONTACT_LENS_CART_QUERY_KEY],
  [CONTACT_LENS_ORDERS_QUERY_KEY],
  [EYEWEAR_ELIGIBILITY_QUERY_KEY],
]

/** It empties the cart, and takes from the allowance. */
export const useContactLensCreateOrderMutation = mutation({
  send: ({ firstName, lastName, prescriptionId, address, ...order }: NewContactLensOrder, { api }) =>
    api.post<ContactLensOrder>('/eyewear/contact_lens/orders', {
      ...order,
      address: {
        recipient_name: address.recipientName,
        street: address.street,
        info: address.info,
        postal_code: address.postalCode,
        city: address.city,
        country: address.country,
      },
      first_name: firstName,
      last_name: lastName,
      prescription_id: prescriptionId,
    }),
  refresh: changedByOrders,
})

/** Only while it isn't paid. The allowance comes back. */
export const useContactLensCancelOrderMutation = mutation({
  send: ({ orderId }: { orderId: number }, { api }) =>
    api.post(url`/eyewear/contact_lens/orders/${orderId}/cancel`),
  refresh: changedByOrders,
  waits: true,
})

export const useContactLensUpdateOrderMutation = mutation({
  send: ({ orderId, ...opinion }: { orderId: number; rating?: number; feedback: string }, { api }) =>
    api.patch(url`/eyewear/contact_lens/orders/${orderId}`, opinion),
  refresh: () => [[CONTACT_LENS_ORDERS_QUERY_KEY]],
  waits: true,
})

/** What the card sheet needs to take the money for an order. */
export interface ContactLensPaymentIntent {
  id: string
  customerId: string
  customerEphemeralKeySecret: string
  paymentIntentClientSecret: string
}

interface ToPay {
  orderId: number
  /** In cents. */
  amount: number
  userFullName: string
  userEmail: string
}

export const useCreateStripeIntentMutation = mutation({
  send: ({ orderId, amount, userFullName, userEmail }: ToPay, { api }) =>
    api.post<ContactLensPaymentIntent>('/eyewear/contact_lens/stripe/intent', {
      order_id: orderId,
      amount,
      user_full_name: userFullName,
      user_email: userEmail,
      preferred_locales: [currentLanguage()],
    }),
})

/** `valid` once the insurer has the money. */
export const useContactLensPaymentStatusQuery = query((intentId: Id) => ({
  key: [CONTACT_LENS_PAYMENT_STATUS_QUERY_KEY, intentId],
  get: url<{ valid: boolean }>`/eyewear/contact_lens/stripe/status/${intentId}`,
  shape: { valid: 'boolean' },
  saved: false,
}))
