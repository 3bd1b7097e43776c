import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, HeadingNext, Text, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'

export default function OverpaymentDetailsScreen({ navigation }: FrScreen<'OverpaymentDetails'>) {
  const t = useT()
  const isActive = useUserPolicyQuery(useCurrentUserId()).data?.isActive
  return (
    <ScreenContainer title={t(`app:overpayment.modal.details.subtitle.${isActive ? 'current' : 'generic'}`)}>
      <VStack gap="$px16" sx={{ alignItems: 'flex-start' }}>
        <HeadingNext level="h2" size="sm">
          {t('app:overpayment.modal.details.whatHappened')}
        </HeadingNext>
        <Text>{t('app:overpayment.modal.details.paragraph1')}</Text>
        <Text>{t('app:overpayment.modal.details.paragraph2')}</Text>
        <Button size="sm" onPress={() => navigation.navigate('Overpayment')}>
          {t('app:overpayment.modal.details.button')}
        </Button>
      </VStack>
    </ScreenContainer>
  )
}
