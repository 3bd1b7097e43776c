import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { withoutAccents } from '@/foundation/strings'

const plain = (text: string) => withoutAccents(text).toLowerCase()

/** Finds what holds each typed word, wherever it stands, in the catalogue's order. Without a word, nothing. */
export function createSearch(products: readonly ContactLensProduct[]) {
  const entries = products.map((product) => ({
    product,
    text: [product.title, product.subtitle, product.manufacturer].map((part) => plain(part ?? '')).join('\n'),
  }))
  return (query: string) => {
    const words = plain(query).split(/\s+/).filter(Boolean)
    if (!words.length) return []
    return entries
      .filter(({ text }) => words.every((word) => text.includes(word)))
      .map(({ product }) => product)
  }
}
