// Contact lenses and their solutions, as the store offers them. Amounts are in cents.
import { filtered, ifMissing, query, search, url, type CallerOptions, type Id } from '../core/endpoints'

export const CONTACT_LENS_FILTERS_QUERY_KEY = 'CONTACT_LENS_FILTERS'
export const CONTACT_LENS_PRODUCT_QUERY_KEY = 'CONTACT_LENS_PRODUCT'
export const CONTACT_LENS_PRODUCTS_QUERY_KEY = 'CONTACT_LENS_PRODUCTS'
export const CONTACT_LENS_SEARCH_SUGGESTIONS_QUERY_KEY = 'CONTACT_LENS_SEARCH_SUGGESTIONS'
const CONTACT_LENS_VARIATION_QUERY_KEY = 'CONTACT_LENS_VARIATION'

export const ContactLensProductType = {
  ContactLensDaily: 'contact_lens_daily',
  ContactLensBiMonthly: 'contact_lens_bi_monthly',
  ContactLensMonthly: 'contact_lens_monthly',
  Solution: 'solution',
} as const
/** There are more kinds of lenses and solutions, which only their names tell apart. */
export type ContactLensProductType =
  (typeof ContactLensProductType)[keyof typeof ContactLensProductType] | (string & {})

/** There are solutions for all lenses, for soft and for rigid ones. */
export const isSolution = ({ type }: { type?: string }) => type?.startsWith('solution') ?? false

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
  image?: { smallUri?: string | null } | null
  maxQuantityToOrder: number
  /** Of a solution. A lens has one for each variation. */
  sku?: string | null
  solutionType?: string | null
  deliveryTimeInDays?: number | null
  /** The values in which a lens is made. */
  corrections?: { [Type in CorrectionType]?: (string | number)[] | null } | null
}

/** What a cart and an order keep of a product, which may no longer be sold. */
export type BoughtProduct = Pick<ContactLensProduct, 'id' | 'title'> & Partial<ContactLensProduct>

export const boughtProductShape = {
  id: 'number',
  title: 'string',
  'image?': { 'smallUri?': 'string' },
} as const
const productShape = {
  ...boughtProductShape,
  type: 'string',
  price: 'number',
  maxQuantityToOrder: 'number',
} as const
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
const valuesShape = ifMissing(['string'], [])
export const useContactLensFiltersQuery = query(() => ({
  key: [CONTACT_LENS_FILTERS_QUERY_KEY],
  get: url<ContactLensFilters>`/eyewear/contact_lens/filters`,
  shape: { durations: valuesShape, lensTypes: valuesShape, labs: valuesShape, models: valuesShape },
}))

export const useContactLensSearchSuggestionsQuery = query(() => ({
  key: [CONTACT_LENS_SEARCH_SUGGESTIONS_QUERY_KEY],
  get: url<string[]>`/eyewear/contact_lens/search/suggestions`,
  shape: ['string'],
}))
