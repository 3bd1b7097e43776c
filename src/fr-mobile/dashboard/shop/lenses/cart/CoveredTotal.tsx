import type { ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { BaseText, HStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'
import { CoverageDiscountTag } from '../CoverageDiscountTag'

/** The full price below the one that the member pays. Nothing while they are the same. */
export function CoveredTotal({ cart: { totalAmount, coveredAmount } }: { cart: ContactLensCart }) {
  const t = useT()
  if (!coveredAmount) return null
  return (
    <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap' }}>
      <BaseText size="size14" color="grey700">
        {t('contactLens:cart.totalAmount', { amount: formatCentsAmountWithCurrency(totalAmount) })}
      </BaseText>
      <CoverageDiscountTag {...{ coveredAmount, totalAmount }} />
    </HStack>
  )
}
