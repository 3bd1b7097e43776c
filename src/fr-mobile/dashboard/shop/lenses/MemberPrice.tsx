import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { BaseText, Strike, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'
import { CoverageDiscountTag } from './CoverageDiscountTag'
import { memberPrices } from '../../../shopping/lenses/prices'

interface Props {
  product: Pick<ContactLensProduct, 'type' | 'price'>
  /** What is left of it: `currentRemainingForfaitAmount`. */
  allowance: number | undefined
}

/** What one box costs the member, next to its full price when the allowance pays for some of it. */
export function MemberPrice({ product, allowance }: Props) {
  const t = useT()
  if (allowance === undefined) return null
  const { fullPrice, memberPrice, coveredAmount } = memberPrices(product, allowance)
  const price = formatCentsAmountWithCurrency(memberPrice)
  if (coveredAmount === 0) return <BaseText weight="medium">{price}</BaseText>
  const usualPrice = formatCentsAmountWithCurrency(fullPrice)
  return (
    <VStack gap="$px4" sx={{ alignItems: 'flex-start' }}>
      {/* A struck price would be read like any other. */}
      <BaseText role="img" aria-label={t('shop:common.reducedPrice', { price, usualPrice })} weight="medium">
        <Strike weight="regular" color="grey700">
          {usualPrice}
        </Strike>
        {`  ${price}`}
      </BaseText>
      <CoverageDiscountTag coveredAmount={coveredAmount} totalAmount={fullPrice} />
    </VStack>
  )
}
