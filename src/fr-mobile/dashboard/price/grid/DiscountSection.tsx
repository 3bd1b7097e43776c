import type { Discount } from '@/api-sdk/fr/records/costs'
import { ParagraphNext, Spacer } from '@/design-system'
import { findFirstEnd } from '../../../pricing/discounts'
import { useT } from '../../../typed'

/** Until when these prices hold, if a discount lowers them on that day. */
export function DiscountSection({ discounts, day }: { discounts: readonly Discount[]; day: string }) {
  const t = useT()
  const discountEndDate = findFirstEnd(discounts, day)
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
