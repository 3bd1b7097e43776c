import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { BaseText, HStack, Strike, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { CoverageDiscountTag } from './CoverageDiscountTag'
import { memberPrices } from './prices'

interface Props {
  product: Pick<ContactLensProduct, 'type' | 'price'>
  /** What is left of it: `currentRemainingForfaitAmount`. */
  allowance: number
}

/** What one box costs the member, next to its full price when the allowance pays for some of it. */
export function MemberPrice({ product, allowance }: Props) {
  const { fullPrice, memberPrice, coveredAmount } = memberPrices(product, allowance)
  const price = <BaseText weight="medium">{formatCentsAmountWithCurrency(memberPrice)}</BaseText>
  if (coveredAmount === 0) return price
  return (
    <VStack gap="$px4" sx={{ alignItems: 'flex-start' }}>
      <HStack gap="$px8" sx={{ alignItems: 'baseline', flexWrap: 'wrap' }}>
        <Strike color="grey700">{formatCentsAmountWithCurrency(fullPrice)}</Strike>
        {price}
      </HStack>
      <CoverageDiscountTag coveredAmount={coveredAmount} totalAmount={fullPrice} />
    </VStack>
  )
}
