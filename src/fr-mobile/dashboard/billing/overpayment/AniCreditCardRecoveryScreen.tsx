import { Text, VStack } from '@/design-system'
import { CollapsibleSection } from '@/shared/common-mobile/screens/CollapsibleSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../typed'
import { SaveCardButton } from './SaveCardButton'

/** A former employee who keeps their cover saves a card, from which an overpayment would be taken back. */
export default function AniCreditCardRecoveryScreen({ navigation }: FrScreen<'AniCreditCardRecovery'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  return (
    <ScreenContainer
      title={t('app:aniCreditCardRecovery.header.title')}
      navProps={{ title: t('app:aniCreditCardRecovery.header.shortTitle') }}
    >
      <VStack gap="$px16">
        <Text>{t('app:aniCreditCardRecovery.header.paragraph1')}</Text>
        <Text>{t('app:aniCreditCardRecovery.header.paragraph2')}</Text>
        <SaveCardButton
          size="md"
          sx={{ alignSelf: 'flex-start' }}
          onPress={() =>
            trackEvent({
              name: 'button_clicked',
              properties: { name: 'ani_credit_card_recovery_cta_clicked' },
            })
          }
          onSaved={() => navigation.navigate('CardSaveSuccessful')}
        >
          {t('app:aniCreditCardRecovery.cta.title')}
        </SaveCardButton>
        <Text size="size14" color="grey700">
          {t('app:aniCreditCardRecovery.cta.comment')}
        </Text>
        <CollapsibleSection title={t('app:aniCreditCardRecovery.accordions.bankingCardDetails.title')}>
          <Text>{t('app:aniCreditCardRecovery.accordions.bankingCardDetails.paragraph1')}</Text>
          <Text>{t('app:aniCreditCardRecovery.accordions.bankingCardDetails.paragraph2')}</Text>
        </CollapsibleSection>
        <CollapsibleSection title={t('app:aniCreditCardRecovery.accordions.whenOverpaymentHappens.title')}>
          <Text>{t('app:aniCreditCardRecovery.accordions.whenOverpaymentHappens.paragraph')}</Text>
        </CollapsibleSection>
      </VStack>
    </ScreenContainer>
  )
}
