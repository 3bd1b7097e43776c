import { BaseText, VStack } from '@/design-system'
import { CoverRows } from './CoverRows'
import { IndividualPricingGrid } from './IndividualPricingGrid'
import { MissingCover } from './MissingCover'
import { useCover } from './useCover'

/** What each person costs on a contract that a member pays alone. */
export function IndividualCoverageDescription() {
  const cover = useCover()
  if (!cover.data) return <MissingCover {...cover} />

  const { plan, costs } = cover.data
  return (
    <VStack gap="$px24">
      <VStack gap="$px8">
        <BaseText role="heading" aria-level={2} size="size18" weight="medium" color="grey900">
          {plan.fullDisplayName}
        </BaseText>
        <IndividualPricingGrid baseAndOptionsCost={costs} />
      </VStack>
      <CoverRows cover={cover.data} prices="IndividualPricesInfoModal" />
    </VStack>
  )
}
