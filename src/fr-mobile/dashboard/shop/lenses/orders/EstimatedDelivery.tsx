import { BaseText, HeadingNext, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { deliveryDays } from './deliveryDays'

export function EstimatedDelivery({ items }: { items: Parameters<typeof deliveryDays>[0] }) {
  const t = useT()
  return (
    <VStack gap="$px8">
      <HeadingNext level="h2" size="sm">
        {t('contactLens:order.summary.estimatedDeliveryDaysSectionTitle')}
      </HeadingNext>
      <BaseText>
        {t('contactLens:order.summary.estimatedDeliveryDays', { count: deliveryDays(items) })}
      </BaseText>
    </VStack>
  )
}
