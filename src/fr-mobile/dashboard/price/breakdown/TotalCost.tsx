import { HeadingNext, HStack, Loader, ParagraphNext, StrikeNext, TextNext, VStack } from '@/design-system'
import type { Cost } from '../../../pricing/Cost'
import { formatCost, formatCostParticipation } from '../../../pricing/formatCost'
import { useT } from '../../../typed'
import { CostBreakdown } from './CostBreakdown'
import type { CostBreakdownData } from './simulatedCostsToCostBreakdown'
import { companyPays } from './totals'

const TEXTS = 'frShared:costs.memberDisplay.totalCost'

interface Props {
  totalCost: Cost
  costBreakdown: CostBreakdownData
  newBeneficiaryCost?: Cost
  /** The last day of the discount that holds. */
  discountEndDate?: string | null
  /** Another result is on its way. */
  isLoading: boolean
}

export function TotalCost(props: Props) {
  const { totalCost, costBreakdown, newBeneficiaryCost, discountEndDate, isLoading } = props
  const t = useT()
  const hasParticipation = companyPays(totalCost)
  const usualPrice = formatCost(totalCost, { discounted: false })

  const household = (
    <VStack
      gap="$px16"
      sx={{ padding: '$px16', borderRadius: 12, backgroundColor: 'grey50', opacity: isLoading ? 0.5 : 1 }}
    >
      <VStack role="status" aria-live="polite" aria-busy={isLoading}>
        {totalCost.hasDiscount() && (
          // A struck price would be read like any other.
          <TextNext
            role="img"
            aria-label={t('shop:common.reducedPrice', { price: formatCost(totalCost), usualPrice })}
            color="$grey700"
          >
            <StrikeNext>{usualPrice}</StrikeNext>
            {discountEndDate ? '**' : null}
          </TextNext>
        )}
        <HStack gap="$px12" sx={{ alignItems: 'center' }}>
          <HeadingNext level="h2" size="md" sx={{ flexShrink: 1 }}>
            {t(`${TEXTS}.header`, { amount: formatCost(totalCost) })}
          </HeadingNext>
          {isLoading && <Loader size="sm" />}
        </HStack>
        <ParagraphNext>
          {t(`${TEXTS}.subtitle`)}
          {hasParticipation &&
            `\u00a0${t(`${TEXTS}.participation`, { amount: formatCostParticipation(totalCost) })}*`}
        </ParagraphNext>
      </VStack>
      <CostBreakdown costs={costBreakdown} />
      {(hasParticipation || discountEndDate) && (
        <VStack gap="$px4">
          {hasParticipation && (
            <TextNext size="$text200" color="$grey700">
              * {t(`${TEXTS}.footer.participation`)}
            </TextNext>
          )}
          {discountEndDate && (
            <TextNext size="$text200" color="$grey700">
              ** {t(`${TEXTS}.footer.discount`, { discountEndDate })}
            </TextNext>
          )}
        </VStack>
      )}
    </VStack>
  )
  if (!newBeneficiaryCost) return household
  return (
    <VStack gap="$px16">
      <HeadingNext level="h2" size="sm">
        {t.rich(`${TEXTS}.newBeneficiary`, {}, { amount: formatCost(newBeneficiaryCost) })}
      </HeadingNext>
      {household}
    </VStack>
  )
}
