import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'

/** "2 pour 49,80 €", or "0". */
export function useQuantityLabel(unitPrice: number) {
  const t = useT()
  return (quantity: number) =>
    quantity === 0
      ? '0'
      : t('contactLens:product.quantityValue', {
          quantity,
          totalPrice: formatCentsAmountWithCurrency(quantity * unitPrice),
        })
}
