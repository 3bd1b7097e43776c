import type { ShopProduct } from '@/api-sdk/storefront/records'
import type { ImageProps } from '@/platform/Image'

/** What a product shows of itself among others, in any store. */
export interface ProductCard {
  title: string
  brand?: string
  imageUrl?: string
  /** "contain" shows it whole. */
  imageFit?: ImageProps['contentFit']
  /** Behind a picture that doesn’t fill its box. */
  imageGround?: string
  /** In units of the currency. 0 is a price too. */
  price?: number
  /** What it costs elsewhere. */
  compareAtPrice?: number
  currencyCode?: string
  /** What the member should know before they open it, such as that it is sold out. */
  notice?: string
}

/** At the price of its first variant. While there is none, the product has no price. */
export function cardOf({ title, infos, images, variants: [variant] }: ShopProduct): ProductCard {
  return {
    title,
    brand: infos.brand.name,
    imageUrl: images[0]?.url,
    price: variant?.price.amount,
    currencyCode: variant?.price.currencyCode,
    compareAtPrice: variant?.compareAtPrice?.amount,
  }
}
