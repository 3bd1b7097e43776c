import { BottomSheet, Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { HealthCard } from '../HealthCard'

export default function SSNInfoModalScreen() {
  const t = useT()
  return (
    <BottomSheet.View closeButton="close" title={t('app:ssnInfoModal.title')}>
      <VStack gap="$px16">
        <HealthCard />
        <Text>{t('app:ssnInfoModal.paragraph')}</Text>
      </VStack>
    </BottomSheet.View>
  )
}
