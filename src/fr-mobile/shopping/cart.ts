import type { QueryClient } from '@tanstack/react-query'
import {
  isRefusal,
  mutation,
  SessionEndedError,
  useApiQuery,
  useCurrentUserId,
  type CallerOptions,
  type Id,
} from '@/api-sdk/core'
import type { IfLost } from '@/api-sdk/core/mutation'
import { orUnconfirmed, sendOrFind } from '@/api-sdk/core/sendAndCheck'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import {
  languageCodeOf,
  OutOfStockError,
  shopifySdk,
  type NewCartLine,
} from '@/api-sdk/storefront/shopifySdk'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { useStoredString } from '@/foundation/stored'
import { currentLanguage } from '@/foundation/texts'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'

// The storefront keeps the cart; the phone only remembers whose it is, also after a sign-out. The first product
// makes a cart, and one that was paid or lost is forgotten, so the next product makes another.

const CART_QUERY_KEY = ['shopify', 'cart']

const keyOf = (userId: Id | null) => [...CART_QUERY_KEY, userId]
const idOf = (userId: Id) => storage.getString(keyOfMember(userId, 'cart'))

/** Unless another cart has taken its place meanwhile. */
function forget(userId: Id, cartId: string) {
  if (idOf(userId) === cartId) storage.remove(keyOfMember(userId, 'cart'))
}

function lose(userId: Id, cartId: string) {
  // Not by its id, which opens the cart to anybody.
  if (idOf(userId) === cartId) Logger.warn('The storefront has lost a cart: the next product makes a new one')
  forget(userId, cartId)
  return null
}

const inLanguage = () => ({ languageCode: languageCodeOf(currentLanguage()) })

async function load(userId: Id | null): Promise<ShopCart | null> {
  const cartId = userId === null ? null : idOf(userId)
  if (userId === null || !cartId) return null
  return (await shopifySdk.getCart({ cartId, ...inLanguage() })) ?? lose(userId, cartId)
}

/** The member's cart, or null while there is none. */
export function useCart({ enabled = true }: Pick<CallerOptions<unknown>, 'enabled'> = {}) {
  const userId = useCurrentUserId()
  return useApiQuery<unknown, ShopCart | null>(keyOf(userId), () => load(userId), {
    shape: 'unknown',
    saved: false,
    select: asCart,
    enabled: enabled && userId !== null,
  })
}
const asCart = (cart: unknown) => cart as ShopCart | null

/** Another one, or none, once the storefront has forgotten the cart. */
export const useCartId = () => useStoredString(keyOfMember(useCurrentUserId() ?? '', 'cart'))[0]

interface Asked {
  cartId: string
  languageCode: ReturnType<typeof languageCodeOf>
}

interface Run {
  userId: Id
  cache: QueryClient
}

/**
 * A write to the cart. One goes after the other, since each answers with the whole cart and the last answer counts.
 * The cart that it gives shows at once; after a failure the cart is asked for again.
 */
function cartWrite<Variables>(
  write: (variables: Variables, run: Run) => Promise<ShopCart | null>,
  ifLost: IfLost = 'again',
) {
  return mutation({
    ifLost,
    inTurn: 'shop-cart',
    async send(variables: Variables, { userId, cache, hasSessionEnded }) {
      if (userId === null) throw new Error('A cart belongs to a member')
      const cart = await write(variables, { userId, cache }).catch((error) => {
        throw hasSessionEnded() ? new SessionEndedError() : error
      })
      // Nobody is to be told of another member's cart.
      if (hasSessionEnded()) throw new SessionEndedError()
      // An older answer that is still on its way would bring the former cart back.
      await cache.cancelQueries({ queryKey: keyOf(userId), exact: true })
      cache.setQueryData(keyOf(userId), cart)
      return cart
    },
    refresh: (_, __, error) => (error ? [CART_QUERY_KEY] : []),
  })
}

/** Changes the cart that is there. */
export const cartChange = <Variables>(change: (asked: Asked & Variables) => Promise<ShopCart | null>) =>
  cartWrite<Variables>(async (variables, { userId }) => {
    const cartId = idOf(userId)
    if (!cartId) return null
    return (await change({ ...variables, cartId, ...inLanguage() })) ?? lose(userId, cartId)
  })

/** For want of stock the storefront may also put less into the cart than was asked for. */
function inFull(cart: ShopCart | null, merchandiseId: string, quantity: number) {
  if (cart && quantityOf(cart, merchandiseId) < quantity) throw new OutOfStockError()
  return cart
}
const quantityOf = ({ lines }: ShopCart, merchandiseId: string) =>
  lines.nodes.find(({ merchandise }) => merchandise.id === merchandiseId)?.quantity ?? 0

export const useUpdateCartLineQuantity = cartChange<{ line: NewCartLine & { id: string } }>(async (asked) =>
  inFull(await shopifySdk.updateCartLineQuantity(asked), asked.line.merchandiseId, asked.line.quantity),
)
export const useRemoveFromCart = cartChange<{ lineId: string }>((asked) =>
  sendOrFind(
    () => shopifySdk.removeCartLine(asked),
    async () => {
      const now = await shopifySdk.getCart(asked)
      return now?.lines.nodes.some(({ id }) => id === asked.lineId) ? undefined : now
    },
  ),
)

/** All codes, also one that buys nothing on this cart. */
export const codesOn = (cart: ShopCart) => (cart.discountCodes ?? []).map(({ code }) => code)

/**
 * Brings the discount in line with the cart. `codeFor` tells which code belongs on it, and gets the cart as all earlier
 * changes have left it. That code takes the place of any other.
 */
export const useCartApplyDiscount = cartWrite<{
  codeFor(cart: ShopCart): string | undefined | Promise<string | undefined>
}>(async ({ codeFor }, { userId }) => {
  const cart = await load(userId)
  if (!cart) return null
  const discountCode = await codeFor(cart)
  if (codesOn(cart).join() === (discountCode ?? '')) return cart
  const asked = { cartId: cart.id, discountCode, ...inLanguage() }
  return (await shopifySdk.setDiscount(asked)) ?? lose(userId, cart.id)
})

/** What the cart holds now. After a failure the cached one may be older. */
function readNow({ userId, cache }: Run, asked: Asked) {
  const cached = cache.getQueryState<ShopCart | null>(keyOf(userId))
  return cached?.data && !cached.isInvalidated ? cached.data : shopifySdk.getCart(asked)
}

/** An addition can arrive although its answer doesn't: the cart then tells. */
const add = (line: NewCartLine, before: ShopCart, asked: Asked) =>
  sendOrFind(
    () => shopifySdk.addCartLine({ ...asked, line }),
    async (failure) => {
      if (isRefusal(failure)) return undefined
      const now = await orUnconfirmed(shopifySdk.getCart(asked))
      return now && countProducts(now) > countProducts(before) ? now : undefined
    },
  )

/** Adds to what the cart holds, and makes a cart if need be. */
export const useAddCartLine = cartWrite<NewCartLine>(async (line, run) => {
  const { userId } = run
  const cartId = idOf(userId)
  if (cartId) {
    const asked = { cartId, ...inLanguage() }
    const before = await readNow(run, asked)
    const cart = before && (await add(line, before, asked))
    if (cart) return inFull(cart, line.merchandiseId, quantityOf(before, line.merchandiseId) + line.quantity)
    lose(userId, cartId)
  }
  const created = inFull(
    await shopifySdk.createCart({ ...inLanguage(), lines: [line] }),
    line.merchandiseId,
    line.quantity,
  )
  if (created) storage.setString(keyOfMember(userId, 'cart'), created.id)
  return created
}, 'settled')

/** After its payment: nobody can pay that cart again, and the next product makes a new one. */
export function resetCart(cache: QueryClient, userId: Id, cartId: string) {
  forget(userId, cartId)
  void cache.cancelQueries({ queryKey: keyOf(userId), exact: true })
  cache.setQueryData(keyOf(userId), null)
}

export const countProducts = (cart: ShopCart | null | undefined) =>
  (cart?.lines.nodes ?? []).reduce((sum, { quantity }) => sum + quantity, 0)
