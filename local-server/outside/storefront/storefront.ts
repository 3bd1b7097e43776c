import { graphql } from 'graphql'
import { z } from 'zod'
import { body } from '../../http'
import type { Area } from '../../world'
import { discounts, storefrontCarts, variantOf, type Cart } from './carts'
import { money, writeCatalogue } from './catalogue'
import { schema } from './schema'

const operation = z.strictObject({
  query: z.string(),
  variables: z.looseObject({ languageCode: z.enum(['FR', 'EN']) }),
})

interface LineInput {
  id?: string
  merchandiseId?: string
  quantity?: number
}

const numberIn = (id: string | undefined) => Number(id?.split('/').pop())

class CartError extends Error {
  constructor(
    readonly field: string[],
    message: string,
  ) {
    super(message)
  }
}

/**
 * The storefront that sells the shop's products, read by GraphQL. `POST /local/storefront/lose-carts` plays one that
 * has forgotten the carts, `POST /local/storefront/sold-out` (`{ product: 12 }`) one that no longer sells something.
 */
export const storefront: Area = (world) => {
  const carts = world.state(storefrontCarts)

  function answers(language: 'fr' | 'en', page: URL) {
    const media = new URL('/outside/media/', page).href
    const shop = writeCatalogue({ language, media, soldOut: carts.soldOut })
    const variantNode = (variantId: number) =>
      shop.products.flatMap(({ variants }) => variants.nodes).find(({ id }) => numberIn(id) === variantId)

    function show(cart: Cart) {
      const [subtotal, discount] = [carts.subtotalOf(cart), carts.discountOf(cart)]
      return {
        id: cart.id,
        checkoutUrl: new URL(`/outside/storefront/checkout?cart=${encodeURIComponent(cart.id)}`, page).href,
        lines: {
          nodes: cart.lines.map(({ id, variantId, quantity }) => ({
            id,
            quantity,
            merchandise: variantNode(variantId),
          })),
        },
        cost: { subtotalAmount: money(subtotal - discount), totalAmount: money(subtotal - discount) },
        discountCodes: cart.codes.map((code) => ({ code, applicable: discount > 0 })),
        discountAllocations: discount ? [{ discountedAmount: money(discount) }] : [],
      }
    }

    /** Refuses as the storefront does: with an answer that names what was wrong. */
    function write(change: (cart: Cart) => void, cartId?: string) {
      try {
        const cart = cartId === undefined ? carts.create() : carts.find(cartId)
        if (!cart) throw new CartError(['cartId'], 'The specified cart does not exist.')
        change(cart)
        return { cart: show(cart), userErrors: [] }
      } catch (error) {
        if (!(error instanceof CartError)) throw error
        return { cart: null, userErrors: [{ code: 'INVALID', field: error.field, message: error.message }] }
      }
    }

    function addAll(cart: Cart, lines: LineInput[] = []) {
      for (const { merchandiseId, quantity = 1 } of lines) {
        const found = variantOf(numberIn(merchandiseId))
        if (!found || carts.soldOut.has(found.product.id) || quantity < 1)
          throw new CartError(['lines', '0', 'merchandiseId'], 'The merchandise does not exist.')
        carts.add(cart, found.variant.id, quantity)
      }
    }

    const lineIn = (cart: Cart, id: string | undefined) => {
      const line = cart.lines.find((one) => one.id === id)
      if (!line) throw new CartError(['lines', '0', 'id'], 'The merchandise line does not exist.')
      return line
    }

    return {
      shop: shop.shop,
      collections: { nodes: shop.collections },
      product: ({ id }: { id: string }) => shop.products.find((product) => product.id === id),
      search({ query }: { query: string }) {
        const slug = /^tag:'space:([\w-]+)'$/.exec(query)?.[1]
        // The storefront also finds its own pages, whatever was asked for.
        return { nodes: [{ __typename: 'Article', id: '1' }, ...shop.productsOfSpace(slug ?? '')] }
      },
      cart({ id }: { id: string }) {
        const cart = carts.find(id)
        return cart && show(cart)
      },
      cartCreate: ({ input }: { input?: { lines?: LineInput[] } }) =>
        write((cart) => addAll(cart, input?.lines)),
      cartLinesAdd: ({ cartId, lines }: { cartId: string; lines: LineInput[] }) =>
        write((cart) => addAll(cart, lines), cartId),
      cartLinesUpdate: ({ cartId, lines }: { cartId: string; lines: LineInput[] }) =>
        write((cart) => {
          for (const { id, quantity } of lines) {
            const line = lineIn(cart, id)
            line.quantity = quantity ?? line.quantity
          }
          cart.lines = cart.lines.filter(({ quantity }) => quantity > 0)
        }, cartId),
      cartLinesRemove: ({ cartId, lineIds }: { cartId: string; lineIds: string[] }) =>
        write((cart) => {
          const removed = lineIds.map((id) => lineIn(cart, id))
          cart.lines = cart.lines.filter((line) => !removed.includes(line))
        }, cartId),
      cartDiscountCodesUpdate: ({
        cartId,
        discountCodes = [],
      }: {
        cartId: string
        discountCodes?: string[]
      }) =>
        write((cart) => {
          if (discountCodes.some((code) => !discounts.some((one) => one.code === code)))
            throw new CartError(['discountCodes'], 'The discount code does not exist.')
          cart.codes = discountCodes
        }, cartId),
      cartBuyerIdentityUpdate: ({ cartId }: { cartId: string }) => write(() => {}, cartId),
    }
  }

  world.outside
    .post('/storefront/graphql', async (c) => {
      if (c.req.header('X-Shopify-Storefront-Access-Token') !== 'local')
        return c.json({ errors: [{ message: 'Unauthorized' }] }, 401)
      const { query, variables } = await body(c, operation)
      const language = variables.languageCode === 'FR' ? 'fr' : 'en'
      const rootValue = answers(language, new URL(c.req.url))
      return c.json(await graphql({ schema, source: query, rootValue, variableValues: variables }))
    })
    // What the stand-in for the checkout sheet says once the member has paid.
    .post('/storefront/pay', async (c) => {
      const { cartId } = await body(c, z.strictObject({ cartId: z.string() }))
      const order = carts.sell(cartId)
      return order ? c.json({ orderId: order.id }) : c.json({ message: 'This cart can’t be paid.' }, 409)
    })

  world.local
    .post('/storefront/lose-carts', (c) => {
      carts.loseAll()
      return c.json({})
    })
    .post('/storefront/sold-out', async (c) => {
      carts.soldOut.add((await body(c, z.strictObject({ product: z.int() }))).product)
      return c.json({})
    })
}
