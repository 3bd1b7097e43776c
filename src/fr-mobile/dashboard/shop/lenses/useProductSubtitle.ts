import { isSolution, type BoughtProduct } from '@/api-sdk/fr/contactLenses'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type FrT } from '../../../typed'
import { formatManufacturer } from '../../../shopping/lenses/formatManufacturer'

interface Options {
  product: BoughtProduct
  /** What was agreed for one box, where that may differ from today's price. */
  unitPrice?: number
  quantity?: number
  /** False where the price stands by itself. */
  withPrice?: boolean
}

const join = (parts: (string | null | undefined | false)[], separator: string) =>
  parts.filter(Boolean).join(separator)

function priceLabel({ product, unitPrice, quantity = 0 }: Options, t: FrT) {
  const cents = unitPrice || product.price
  if (!cents) return undefined
  const price = formatCentsAmountWithCurrency(cents)
  if (quantity > 1) {
    const totalPrice = formatCentsAmountWithCurrency(cents * quantity)
    return t('contactLens:product.unitPricePerQuantity', { quantity, price, totalPrice })
  }
  // A solution comes in no box.
  return quantity === 0 && !isSolution(product) ? t('contactLens:product.unitPricePerBox', { price }) : price
}

/** Maker, kind and price, on two lines at most. */
export function productSubtitle(options: Options, t: FrT) {
  const { withPrice = true, product } = options
  const { manufacturer, solutionType, subtitle } = product
  const kind =
    isSolution(product) && solutionType && t.fromServer(`contactLens:product.solutionType.${solutionType}`)
  return join(
    [
      join([formatManufacturer(manufacturer), kind], ' · '),
      join([subtitle, withPrice && priceLabel(options, t)], ' · '),
    ],
    '\n',
  )
}

export const useProductSubtitle = (options: Options) => productSubtitle(options, useT())
