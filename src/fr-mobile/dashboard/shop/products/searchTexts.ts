import { isCareProduct, type ShopProduct } from '@/api-sdk/storefront/records'
import { extractText, parseRichText } from './rich-text/richText'

/** Nothing for a plain description, which has no structure to tell its words from its marks. */
function textsOf(description: string) {
  const document = parseRichText(description)
  return document ? extractText(document) : []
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
