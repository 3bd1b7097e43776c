import { Button, HeadingNext, Text, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useIsCoveredNowOrLater } from '../../../policy/useMyCoverPeriod'
import { useT, type FrScreen } from '../../../typed'

export default function OverpaymentDetailsScreen({ navigation }: FrScreen<'OverpaymentDetails'>) {
  const t = useT()
  // Not the policy's own state: it goes on without a former partner.
  const cover = useIsCoveredNowOrLater() ? 'current' : 'ended'
  return (
    <ScreenContainer title={t('app:overpayment.modal.details.subtitle')}>
      <VStack gap="$px16" sx={{ alignItems: 'flex-start' }}>
        <HeadingNext level="h2" size="sm">
          {t('app:overpayment.modal.details.whatHappened')}
        </HeadingNext>
        <Text>{t('app:overpayment.modal.details.paragraph1')}</Text>
        <Text>{t(`app:overpayment.modal.details.paragraph2.${cover}`)}</Text>
        <Button size="sm" onPress={() => navigation.navigate('Overpayment')}>
          {t('app:overpayment.modal.details.button')}
        </Button>
      </VStack>
    </ScreenContainer>
  )
}
