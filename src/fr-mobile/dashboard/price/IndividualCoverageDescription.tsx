import { BaseText, Text, VStack } from '@/design-system'
import { findDiscountEnd } from '../../pricing/discounts'
import { useT } from '../../typed'
import { CoverRows } from './CoverRows'
import { IndividualPricingGrid } from './IndividualPricingGrid'
import { LaterPeople } from './LaterPeople'
import { MissingCover } from './MissingCover'
import { useCover } from './useCover'

/** What each person costs on a contract that a member pays alone. */
export function IndividualCoverageDescription() {
  const t = useT()
  const cover = useCover()
  if (!cover.data) return <MissingCover {...cover} />

  const { plan, costs, period, pricedOn } = cover.data
  const discountEnd = findDiscountEnd(costs.totalCost, pricedOn, period.lastDay)
  return (
    <VStack gap="$px24">
      <VStack gap="$px8">
        <BaseText role="heading" aria-level={2} size="size18" weight="medium" color="grey900">
          {plan.fullDisplayName}
        </BaseText>
        {period.state === 'toCome' && (
          <Text color="grey800">
            {t('app:companyCoverageDescription.startsOn', { startDate: period.firstDay })}
          </Text>
        )}
        <IndividualPricingGrid baseAndOptionsCost={costs} />
        {discountEnd && (
          <Text color="grey800">{t('app:companyCoverageDescription.discount', { discountEnd })}</Text>
        )}
      </VStack>
      <LaterPeople cover={cover.data} />
      <CoverRows cover={cover.data} prices="IndividualPricesInfoModal" />
    </VStack>
  )
}
