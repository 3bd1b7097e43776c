import { isCareProduct, type ShopProduct } from '@/api-sdk/storefront/records'
import { extractText, isRichText } from './rich-text/richText'

/** Nothing for a plain description, which has no structure to tell its words from its marks. */
function textsOf(description: string) {
  try {
    const document: unknown = JSON.parse(description)
    return isRichText(document) ? extractText(document) : []
  } catch {
    return []
  }
}

/** The texts under which a product is found, its title first. */
export const searchTextsOf = (product: ShopProduct) =>
  [
    product.title,
    product.infos.brand.name,
    ...textsOf(product.infos.description),
    ...(isCareProduct(product) ? product.composition.ingredients.map(({ name }) => name) : []),
    ...product.searchTags,
  ].filter(Boolean)
