import type { ComponentType } from 'react'
import { StrikeNext, TextNext, type TextNextProps } from '@/design-system'
import { AmountSource, type Cost } from '../../../pricing/Cost'
import { formatCost, formatCostParticipation, formatTotalCost } from '../../../pricing/formatCost'
import { useT } from '../../../typed'

interface Props {
  cost?: Cost | null
  costAmountSource?: AmountSource
  displayCost?: 'afterDiscount' | 'beforeDiscount'
  /** Shows the amount before a discount too. */
  showStrikethroughCost?: boolean
  /** In a grid, those of all its amounts. */
  decimalDigits?: 0 | 2
  WrapperComponent?: ComponentType<TextNextProps>
}

const formats = { member: formatCost, participation: formatCostParticipation, total: formatTotalCost }

/** One amount of a price, with its currency. */
export function CostAmount({
  cost,
  costAmountSource = AmountSource.Member,
  displayCost = 'afterDiscount',
  showStrikethroughCost = false,
  decimalDigits,
  WrapperComponent = TextNext,
}: Props) {
  const t = useT()
  if (!cost) return null
  const format = formats[costAmountSource]
  const isDiscounted = displayCost === 'afterDiscount' && cost.hasDiscount() && !cost.isFreeBeforeDiscount()
  const amount = format(cost, { discounted: isDiscounted, decimalDigits })
  if (!isDiscounted || !showStrikethroughCost)
    return <WrapperComponent>{t('frShared:costs.memberDisplay.amount.simple', { amount })}</WrapperComponent>

  const usualPrice = format(cost, { discounted: false, decimalDigits })
  return (
    // A struck price would be read like any other.
    <WrapperComponent role="img" aria-label={t('shop:common.reducedPrice', { price: amount, usualPrice })}>
      {t.rich(
        'frShared:costs.memberDisplay.amount.withDiscount',
        { strike: <StrikeNext color="$grey700" /> },
        { amountWithoutDiscount: usualPrice, discountedAmount: amount },
      )}
    </WrapperComponent>
  )
}
