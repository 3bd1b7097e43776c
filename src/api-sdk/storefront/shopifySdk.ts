import { ApiError } from '../core'
import { askStorefront } from './client'
import {
  ADD_CART_LINES,
  COLLECTIONS,
  CREATE_CART,
  GET_CART,
  ONE_PRODUCT,
  REMOVE_CART_LINES,
  SET_BUYER_IDENTITY,
  SET_DISCOUNT_CODES,
  SHOP_METADATA,
  SPACE_PRODUCTS,
  UPDATE_CART_LINES,
} from './documents'
import type { CollectionNode, ProductNode, ShopCart } from './nodes'

/** Texts come in French, and in English for everybody else. */
export const LanguageCode = { Fr: 'FR', En: 'EN' } as const
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode]

export const languageCodeOf = (language: string): LanguageCode =>
  language === 'fr' ? LanguageCode.Fr : LanguageCode.En

interface InLanguage {
  languageCode: LanguageCode
}
interface OfCart extends InLanguage {
  cartId: string
}
export interface NewCartLine {
  /** The id of a variant. */
  merchandiseId: string
  quantity: number
}

type DraftableNode = CollectionNode & { draft?: { value?: string | null } | null }
interface Collections {
  collections?: { nodes: DraftableNode[] } | null
}

const getDraftCollections = (asked: InLanguage) => askStorefront<Collections>(COLLECTIONS, { ...asked })

interface Written {
  written?: {
    cart?: ShopCart | null
    userErrors: { code?: string | null; field?: string[] | null; message: string }[]
  } | null
}

/** What was asked for is sold out, or there is less of it. The cart then holds what there is. */
export class OutOfStockError extends ApiError {
  constructor() {
    super(400, 'The storefront has less than was asked for')
  }
}

/** What has sold out can stay in the storefront's cart as a line of nothing. */
const withoutEmptyLines = (cart: ShopCart | null | undefined): ShopCart | null =>
  cart ? { ...cart, lines: { nodes: cart.lines.nodes.filter(({ quantity }) => quantity > 0) } } : null

/** Gives the cart as it has become, or null when the storefront has lost it. */
async function write(document: string, variables: InLanguage & Record<string, unknown>) {
  const { written } = await askStorefront<Written>(document, variables)
  const errors = written?.userErrors ?? []
  if (errors.some(({ code }) => code === 'MERCHANDISE_NOT_APPLICABLE')) throw new OutOfStockError()
  if (errors.some(({ field }) => !field?.includes('cartId'))) throw new ApiError(400, errors)
  return errors.length ? null : withoutEmptyLines(written?.cart)
}

/** The storefront that sells the wellbeing products and keeps the carts. */
export const shopifySdk = {
  /** Also those that aren't published yet. */
  getDraftCollections,
  async getCollections(asked: InLanguage): Promise<Collections> {
    const { collections } = await getDraftCollections(asked)
    const nodes = collections?.nodes.filter(({ draft }) => draft?.value !== 'true')
    return { collections: nodes && { nodes } }
  },
  getProduct: (asked: InLanguage & { productId: string }) =>
    askStorefront<{ product?: ProductNode | null }>(ONE_PRODUCT, { ...asked }),
  getSpaceProducts: ({ spaceSlug, languageCode }: InLanguage & { spaceSlug: string }) =>
    askStorefront<{ search?: { nodes: (ProductNode & { __typename: string })[] } | null }>(SPACE_PRODUCTS, {
      tag: `tag:'space:${spaceSlug}'`,
      languageCode,
    }),
  getShopMetadata: (asked: InLanguage) =>
    askStorefront<{ shop: { deliveryFees?: { value?: string | null } | null } }>(SHOP_METADATA, { ...asked }),

  /** Null when the storefront doesn't know the cart any more: it forgets one that was paid, or left for long. */
  async getCart(asked: OfCart) {
    return withoutEmptyLines((await askStorefront<{ cart?: ShopCart | null }>(GET_CART, { ...asked })).cart)
  },
  createCart: ({ languageCode, lines }: InLanguage & { lines: NewCartLine[] }) =>
    write(CREATE_CART, { languageCode, input: { lines } }),
  addCartLine: ({ line, ...asked }: OfCart & { line: NewCartLine }) =>
    write(ADD_CART_LINES, { ...asked, lines: [line] }),
  updateCartLineQuantity: ({ line, ...asked }: OfCart & { line: NewCartLine & { id: string } }) =>
    write(UPDATE_CART_LINES, { ...asked, lines: [line] }),
  removeCartLine: ({ lineId, ...asked }: OfCart & { lineId: string }) =>
    write(REMOVE_CART_LINES, { ...asked, lineIds: [lineId] }),
  /** Without a code, the cart's discount is taken away. */
  setDiscount: ({ discountCode, ...asked }: OfCart & { discountCode?: string }) =>
    write(SET_DISCOUNT_CODES, { ...asked, discountCodes: discountCode ? [discountCode] : [] }),
  updateCartBuyerIdentity: (asked: OfCart & { buyerIdentity: { email?: string; countryCode?: string } }) =>
    write(SET_BUYER_IDENTITY, { ...asked }),
}
