// What the shop sells, as the app's screens read it. `mappers.ts` builds these records from the storefront's own.

export interface ShopPrice {
  /** In units of the currency, not in cents. */
  amount: number
  currencyCode: string
}

export interface ShopImage {
  url: string
  originalWidth: number
  originalHeight: number
}

/** The names of icons come from the storefront: not all of them are icons of the design system. */
export interface ShopTag {
  text: string
  icon: string
}

export interface ShopItemWithIcon {
  name: string
  icon: string
}

export interface ShopItemWithDescription {
  name: string
  /** Plain, or a rich text as JSON. */
  description: string
}

export interface ShopLinkWithTitle {
  title: string
  url: string
}

export interface ShopVariant {
  id: string
  title: string
  price: ShopPrice
  /** The price that the brand recommends. */
  compareAtPrice?: ShopPrice
  product: { id: string; title: string }
  image: ShopImage
}

export interface ShopBrand {
  name: string
  /** A rich text as JSON. */
  description: string
  logo: ShopImage
  supplierId: string
  /** In days, the shortest and the longest. */
  deliveryEstimation: [min: number, max: number]
}

export interface ShopProductInfos {
  subtitle?: string
  tags: ShopTag[]
  /** Out of 100. */
  yukaScore?: number
  /** A rich text as JSON. */
  description: string
  brand: ShopBrand
}

export interface ShopIngredient {
  name: string
  /** A rich text as JSON. */
  description?: string
  /** Such as "300 mg". */
  info?: string
}

export interface ShopComposition {
  tags: ShopTag[]
  /** Both are rich texts as JSON. */
  description?: string
  full?: string
  ingredients: ShopIngredient[]
}

export interface ShopAbout {
  items: ShopItemWithIcon[]
  features: ShopItemWithDescription[]
  link?: ShopLinkWithTitle
}

export interface ShopSpecifications {
  items: ShopItemWithDescription[]
  details: ShopItemWithDescription[]
}

interface AnyProduct {
  id: string
  title: string
  description: string
  /** Further words by which it is found. */
  searchTags: string[]
  images: ShopImage[]
  /** Empty while nothing of it is in stock. */
  variants: ShopVariant[]
  /** With those that are sold out: the last one in stock may be any size, so it needs its name. */
  variantsCount: number
  infos: ShopProductInfos
}

/** Something to take or to apply. */
export interface CareProduct extends AnyProduct {
  composition: ShopComposition
  howToUse?: { items: ShopItemWithIcon[] }
  about?: undefined
  specifications?: undefined
}

/** A device. */
export interface TechProduct extends AnyProduct {
  about: ShopAbout
  specifications: ShopSpecifications
  composition?: undefined
  howToUse?: undefined
}

export type ShopProduct = CareProduct | TechProduct

export const isCareProduct = (product: ShopProduct): product is CareProduct => Boolean(product.composition)
export const isTechProduct = (product: ShopProduct): product is TechProduct =>
  Boolean(product.about && product.specifications)

const NUTRITION_TAGS = ['Vitamines', 'Minéraux', 'Compléments']
export const isNutritionProduct = ({ searchTags }: ShopProduct) =>
  searchTags.some((tag) => NUTRITION_TAGS.includes(tag))

export interface ShopCollection {
  id: string
  title: string
  tags: ShopTag[]
  /** The highest comes first. */
  order: number
  /** Only these show in the shop. The others are reached by their id. */
  shopListed: boolean
  /** The health space that it belongs to. */
  spaceSlug?: string
  /** Never empty. */
  products: ShopProduct[]
}

export interface ShopMetadata {
  deliveryFees?: {
    fee?: number
    /** From this amount on delivery is free. Without it, always. */
    freeFrom?: number
    /** A sentence on delivery, for the page of a product. */
    productText?: string
  }
}
