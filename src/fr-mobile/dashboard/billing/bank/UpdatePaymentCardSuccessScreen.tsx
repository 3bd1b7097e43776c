import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentPaymentCardQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { Button, Emoji, Loader, Strong, Text, VStack } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { RefusedPremium } from './RefusedPremium'

/** Waits until the server reports another card than the one that is being replaced. */
export default function UpdatePaymentCardSuccessScreen({
  navigation,
  route,
}: FrScreen<'UpdatePaymentCardSuccess'>) {
  const t = useT()
  const contactUs = useContactUs()
  const query = useCurrentPaymentCardQuery(useCurrentUserId(), { refetchOnMount: 'always' })
  const card = query.data && String(query.data.id) !== route.params.currentCardId ? query.data : null
  const [hasFailed, setHasFailed] = useState(false)
  usePolling(query, { interval: 5000, tries: 100, enabled: !card, onGiveUp: () => setHasFailed(true) })

  if (hasFailed)
    return (
      <ScreenContainer>
        <VStack gap="$px24" sx={{ alignItems: 'center' }}>
          <Emoji visual="😵" />
          <Text role="alert" textAlign="center">
            <Strong color="warning700">{t('app:updatePaymentCardSuccessScreen.body.paragraph.first')}</Strong>{' '}
            <InlineLink onPress={() => contactUs({ page: 'update_payment_card_from_mobile' })}>
              {t('app:updatePaymentCardSuccessScreen.body.cta.first')}
            </InlineLink>
          </Text>
        </VStack>
      </ScreenContainer>
    )
  return (
    <ScreenContainer
      title={t(`app:updatePaymentCardSuccessScreen.title.${card ? 'first' : 'second'}`)}
      titleEmoji="💳"
    >
      {card ? (
        <VStack gap="$px24">
          <Text role="alert">
            {t('app:updatePaymentCardSuccessScreen.body.paragraph.second', {
              cardNumber: card.obfuscatedCardNumber,
            })}
          </Text>
          <RefusedPremium />
          <Button size="lg" onPress={() => navigation.navigate('UserProfileTab')}>
            {t('app:updatePaymentCardSuccessScreen.body.cta.second')}
          </Button>
        </VStack>
      ) : (
        <Loader color="brand" />
      )}
    </ScreenContainer>
  )
}
