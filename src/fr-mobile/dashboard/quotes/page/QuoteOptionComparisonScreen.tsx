import { BaseText, BottomSheet, Button, Card, HStack, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { compareWithOption } from './sums'

export default function QuoteOptionComparisonScreen({ route }: FrScreen<'QuoteOptionComparisonModal'>) {
  const t = useT()
  const subscribe = useOpen()('SubscribeOption')
  const outcomes = compareWithOption(route.params.quote)
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('frShared:quotePage.options.comparison.title')}
      message={t('frShared:quotePage.options.comparison.message')}
    >
      <HStack gap="$px8" sx={{ marginTop: '$px16' }}>
        {(['without', 'with'] as const).map((column) => (
          <Card key={column} style={{ flex: 1 }}>
            <VStack gap="$px12">
              <BaseText role="heading" aria-level={2} weight="medium">
                {t(`frShared:quotePage.options.comparison.${column}`)}
              </BaseText>
              {(['reimbursed', 'leftover'] as const).map((row) => (
                <VStack key={row} accessible>
                  <BaseText size="size14" color="grey700">
                    {t(`frShared:quotePage.options.comparison.${row}`)}
                  </BaseText>
                  <BaseText>{formatCentsAmountWithCurrency(outcomes[column][row], 2)}</BaseText>
                </VStack>
              ))}
            </VStack>
          </Card>
        ))}
      </HStack>
      <BottomSheet.Actions>
        <Button onPress={subscribe}>{t('frShared:quotePage.options.comparison.cta')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
