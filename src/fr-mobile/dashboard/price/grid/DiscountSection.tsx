import type { Discount } from '@/api-sdk/fr/records/costs'
import { ParagraphNext, Spacer } from '@/design-system'
import { useT } from '../../../typed'

/** Until when the first discount holds. */
export function DiscountSection({
  discounts,
}: {
  discounts: readonly { validityPeriod: Pick<Discount['validityPeriod'], 'endDate'> }[]
}) {
  const t = useT()
  const discountEndDate = discounts[0]?.validityPeriod.endDate
  if (!discountEndDate) return null
  return (
    <>
      <Spacer size="$px12" />
      <ParagraphNext>
        {t.rich('frShared:costs.memberDisplay.totalCost.footer.discount', {}, { discountEndDate })}
      </ParagraphNext>
    </>
  )
}
