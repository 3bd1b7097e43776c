// Which of the things that were ordered once can be ordered again.
import {
  boxesOf,
  type ContactLensCart,
  type ContactLensCartLine,
  type NewCartItem,
} from '@/api-sdk/fr/contactLensCart'
import {
  ORDERED_CONTACT_LENS_CORRECTION_TYPES,
  type ContactLensCorrection,
  type ContactLensProduct,
} from '@/api-sdk/fr/contactLenses'

/** A maker may drop a correction and go on with the others. */
const isMade = ({ corrections }: ContactLensProduct, lens: ContactLensCorrection) =>
  ORDERED_CONTACT_LENS_CORRECTION_TYPES.every((type) => {
    const made = corrections?.[type]
    return !made?.length || made.some((value) => String(value) === String(lens[type]))
  })

function asNewItem(
  { type, product, variation, quantity }: ContactLensCartLine,
  catalogue: readonly ContactLensProduct[],
): NewCartItem | undefined {
  const sold = catalogue.find(({ id }) => id === product.id)
  if (!sold || (variation && !isMade(sold, variation))) return undefined
  const sku = variation?.sku ?? sold.sku
  return sku ? { sku, type, quantity: Math.min(quantity, sold.maxQuantityToOrder) } : undefined
}

export function reorder(
  lines: readonly ContactLensCartLine[],
  catalogue: readonly ContactLensProduct[],
  cart: Pick<ContactLensCart, 'items'>,
) {
  const known = lines.map((line) => ({ line, item: asNewItem(line, catalogue) }))
  return {
    /** What the cart lacks: it may still hold the same from an earlier press. */
    items: known
      .flatMap(({ item }) => (item ? { ...item, quantity: item.quantity - boxesOf(cart, item) } : []))
      .filter(({ quantity }) => quantity > 0),
    /** What can't be ordered now. It may be the lens of one eye alone. */
    missing: known.flatMap(({ line, item }) => (item ? [] : line)),
  }
}
