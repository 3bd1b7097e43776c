import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentPaymentCardQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { Text, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { SaveCardButton } from '../overpayment/SaveCardButton'

export default function UpdatePaymentCardScreen({ navigation }: FrScreen<'UpdatePaymentCard'>) {
  const t = useT()
  // Against an older answer, the present card would be confirmed as the new one.
  const query = useCurrentPaymentCardQuery(useCurrentUserId(), { refetchOnMount: 'always' })
  const card = query.data
  if (card === undefined) return <PendingPage queries={[query]} />
  if (!query.isFetchedAfterMount) return <LoadingScreenContainer />

  const currentCardId = card && String(card.id)
  return (
    <ScreenContainer title={t('app:updatePaymentCardScreen.title')} titleEmoji="💳">
      <VStack gap="$px24">
        <Text>{t('app:updatePaymentCardScreen.paragraph')}</Text>
        {card && (
          <Text color="grey700">
            {t('app:updatePaymentCardScreen.current', { cardNumber: card.obfuscatedCardNumber })}
          </Text>
        )}
        <SaveCardButton
          size="lg"
          onSaved={() => navigation.replace('UpdatePaymentCardSuccess', { currentCardId })}
        >
          {t('app:updatePaymentCardScreen.cta')}
        </SaveCardButton>
      </VStack>
    </ScreenContainer>
  )
}
