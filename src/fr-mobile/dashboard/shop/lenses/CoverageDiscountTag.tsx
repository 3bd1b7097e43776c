import { Tag } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'

/** In cents. */
interface Props {
  coveredAmount: number
  totalAmount: number
}

/** How much of a price the allowance pays. */
export function CoverageDiscountTag({ coveredAmount, totalAmount }: Props) {
  const t = useT()
  return (
    <Tag color="grey">
      {coveredAmount === totalAmount
        ? t('contactLens:coverageDiscount.fullyCovered')
        : t('contactLens:coverageDiscount.partialDiscount', {
            amount: formatCentsAmountWithCurrency(coveredAmount),
          })}
    </Tag>
  )
}
