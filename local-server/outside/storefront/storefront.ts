/*
 * Answers the app's GraphQL requests, takes the payment of a cart, and offers local routes that
 * change what the storefront has. Each GraphQL request gets its own root object, built for its
 * language and address, while carts and stock live on between requests. Queries read through the
 * catalogue. Changes of a cart go through `write`, which stores the changed cart or answers with
 * the reason for refusing it.
 */
import { graphql } from 'graphql'
import { z } from 'zod'
import { body } from '../../http'
import type { Area } from '../../world'
import { CartError, storefrontCarts, type Cart } from './carts'
import { listOf, money, writeCatalogue } from './catalogue'
import { schema } from './schema'
import { storefrontStock } from './stock'

/**
 * Another key beside these two is refused, but `variables` may hold more, as each query brings its
 * own. The language is required because the texts are chosen by it.
 */
const operation = z.strictObject({
  query: z.string(),
  variables: z.looseObject({ languageCode: z.enum(['FR', 'EN']) }),
})
const payment = z.strictObject({ cartId: z.string() })
const many = z.strictObject({ count: z.int().positive() })
const oneProduct = z.strictObject({ product: z.int() })

interface OfCart {
  cartId: string
}
interface NewLine {
  merchandiseId: string
  quantity?: number
}

/** An id names its kind too, so a product's never passes for a variant's. */
const numberIn = (id: string, kind: 'Product' | 'ProductVariant') =>
  Number(new RegExp(`^gid://shopify/${kind}/(\\d+)$`).exec(id)?.[1])

/**
 * The storefront that sells the shop's products, read by GraphQL. `POST /local/storefront/lose-carts` plays one that
 * has forgotten the carts, `…/sold-out` (`{ product: 12 }`) one that no longer sells something, and `…/many-products`
 * (`{ count: 500 }`) a large one.
 */
export const storefront: Area = (world) => {
  const carts = world.state(storefrontCarts)
  const stock = world.state(storefrontStock)

  function answers(language: 'fr' | 'en', page: URL) {
    // The leading slash drops the request's own path and keeps its origin, so pictures load from
    // the host that the app called.
    const media = new URL('/outside/media/', page).href
    const catalogue = writeCatalogue({ language, media, stock })

    function merchandise(variantId: number) {
      const found = stock.variant(variantId)
      return found && catalogue.variant(found.product, found.variant)
    }

    // Amounts are worked out anew each time and not stored in the cart. Two boxes at 10.70 with
    // the code BAIES-23 give a subtotal of 21.4 and a total of 19.1. The cart's id is encoded in
    // the checkout address because it contains "?" and "=" itself.
    function show(cart: Cart) {
      const discount = carts.discountOf(cart)
      const subtotal = carts.subtotalOf(cart)
      return {
        id: cart.id,
        checkoutUrl: new URL(`/outside/storefront/checkout?cart=${encodeURIComponent(cart.id)}`, page).href,
        lines: listOf(
          cart.lines.map(({ id, variantId, quantity }) => ({
            id,
            quantity,
            merchandise: merchandise(variantId),
          })),
        ),
        cost: { subtotalAmount: money(subtotal), totalAmount: money(subtotal - discount) },
        discountCodes: cart.codes.map((code, index) => ({ code, applicable: index === 0 && discount > 0 })),
        discountAllocations: discount ? [{ discountedAmount: money(discount) }] : [],
      }
    }

    /** Refuses as the storefront does: with an answer that names what was wrong. */
    function write(cart: Cart | undefined, how: (cart: Cart) => void) {
      try {
        // Thrown inside the `try` so that a lost cart is answered like other refusals, in
        // `userErrors`.
        if (!cart) throw new CartError('cartId', 'The specified cart does not exist.')
        // The change works on a copy that is stored once `how` has finished. If the second of
        // three lines is refused, the first isn't kept either.
        return { cart: show(carts.change(cart, how)), userErrors: [] }
      } catch (error) {
        // Other errors are not the buyer's, so they go on to graphql, which reports them under
        // `errors`.
        if (!(error instanceof CartError)) throw error
        const { code, field, message } = error
        return { cart: null, userErrors: [{ code, field: [field], message }] }
      }
    }
    const change = ({ cartId }: OfCart, how: (cart: Cart) => void) => write(carts.find(cartId), how)

    // A new cart may come without lines, and a line without a quantity counts as one. An id that
    // isn't a variant's turns into NaN, which matches nothing, so `add` refuses it.
    const addAll = (cart: Cart, lines: NewLine[] = []) =>
      lines.forEach(({ merchandiseId, quantity = 1 }) =>
        carts.add(cart, numberIn(merchandiseId, 'ProductVariant'), quantity),
      )

    return {
      shop: catalogue.shop,
      collections: (page: { first: number }) => listOf(stock.collections.map(catalogue.collection))(page),
      product({ id }: { id: string }) {
        // An id of another kind becomes NaN, which equals no product's id, and the answer is null.
        const found = stock.products.find((one) => one.id === numberIn(id, 'Product'))
        return found && catalogue.product(found)
      },
      // `tag:'space:back-pain'` gives the slug "back-pain"; a query of another form finds no
      // products. The article takes the first place, so asking for 3 leaves room for two products.
      search({ query, first }: { query: string; first: number }) {
        const slug = /^tag:'space:([\w-]+)'$/.exec(query)?.[1]
        // The storefront also finds its own pages, whatever was asked for.
        const found = slug ? catalogue.productsOfSpace(slug) : []
        return listOf([{ __typename: 'Article', id: '1' }, ...found])({ first })
      },
      cart({ id }: { id: string }) {
        const cart = carts.find(id)
        return cart && show(cart)
      },
      // `create` doesn't store the cart, `write` does after the lines were added. A refused line
      // therefore leaves no empty cart behind.
      cartCreate: ({ input }: { input?: { lines?: NewLine[] } }) =>
        write(carts.create(), (cart) => addAll(cart, input?.lines)),
      cartLinesAdd: ({ lines, ...asked }: OfCart & { lines: NewLine[] }) =>
        change(asked, (cart) => addAll(cart, lines)),
      // Lines are changed in order. A quantity of 0 removes the line, so naming it again later in
      // the same request is refused.
      cartLinesUpdate: ({ lines, ...asked }: OfCart & { lines: { id: string; quantity: number }[] }) =>
        change(asked, (cart) => lines.forEach(({ id, quantity }) => carts.setQuantity(cart, id, quantity))),
      cartLinesRemove: ({ lineIds, ...asked }: OfCart & { lineIds: string[] }) =>
        change(asked, (cart) => lineIds.forEach((id) => carts.remove(cart, id))),
      cartDiscountCodesUpdate: ({ discountCodes, ...asked }: OfCart & { discountCodes: string[] }) =>
        change(asked, (cart) => carts.setCodes(cart, discountCodes)),
      // A request without an email keeps the one that was given before.
      cartBuyerIdentityUpdate: ({
        buyerIdentity,
        ...asked
      }: OfCart & { buyerIdentity: { email?: string } }) =>
        change(asked, (cart) => (cart.email = buyerIdentity.email ?? cart.email)),
    }
  }

  world.outside
    .post('/storefront/graphql', async (c) => {
      if (c.req.header('X-Shopify-Storefront-Access-Token') !== 'local')
        return c.json({ errors: [{ message: 'Unauthorized' }] }, 401)
      const { query, variables } = await body(c, operation)
      const language = variables.languageCode === 'FR' ? 'fr' : 'en'
      const rootValue = answers(language, new URL(c.req.url))
      // Variables that the query doesn't declare, such as an unused language, are ignored by
      // graphql. Errors in a query come back in the body with status 200.
      return c.json(await graphql({ schema, source: query, rootValue, variableValues: variables }))
    })
    // What the stand-in for the checkout sheet says once the member has paid.
    .post('/storefront/pay', async (c) => {
      // Selling removes the cart, so paying it a second time gets the 409.
      const order = carts.sell((await body(c, payment)).cartId)
      return order ? c.json({ orderId: order.id }) : c.json({ message: 'This cart can’t be paid.' }, 409)
    })

  world.local
    .post('/storefront/lose-carts', (c) => {
      // Ids that the app still holds then find nothing: reading gives null, and a change is
      // refused on `cartId`.
      carts.loseAll()
      return c.json({})
    })
    .post('/storefront/sold-out', async (c) => {
      // Takes a product's id, not a variant's: 12 makes both 121 and 122 unavailable. Lines
      // already in carts stay, but such a cart can't be paid.
      stock.soldOut.add((await body(c, oneProduct)).product)
      return c.json({})
    })
    .post('/storefront/many-products', async (c) => {
      stock.stockUp((await body(c, many)).count)
      return c.json({})
    })
}
