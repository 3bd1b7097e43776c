import { useState } from 'react'
import { ListItem } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ContactUs } from '../../../support/ContactUs'
import { useT, type EsScreen } from '../../../typed'
import { PaymentCardPINBottomSheet } from '../reveal/PaymentCardPINBottomSheet'
import { useCardOnboarding } from '../useCardOnboarding'
import { ReplaceCardBottomSheet } from './ReplaceCardBottomSheet'

export default function CardSettingsScreen({ route }: EsScreen<'CardSettings'>) {
  const t = useT()
  const { markSeen } = useCardOnboarding()
  const [sheet, setSheet] = useState<'pin' | 'replace'>()
  return (
    <ScreenContainer
      title={t('app:paymentProfile.cardSettings.title')}
      footerElement={
        <ContactUs
          title={t('app:paymentProfile.cardSettings.ctaTitle')}
          subtitleOnline={t('app:paymentProfile.cardSettings.ctaSubtitleOnline')}
          subtitleOffline={t('app:paymentProfile.cardSettings.ctaSubtitleOffline')}
        />
      }
    >
      {route.params.cardFormFactor === 'physical' && (
        <ListItem
          title={t('app:paymentProfile.cardSettings.viewCardPinTitle')}
          subtitle={t('app:paymentProfile.cardSettings.viewCardPinSubtitle')}
          decorProps={{ type: 'icon', visual: 'Key', size: 'size32' }}
          onPress={() => setSheet('pin')}
        />
      )}
      <ListItem
        title={t('app:paymentProfile.cardSettings.replaceCardTitle')}
        subtitle={t('app:paymentProfile.cardSettings.replaceCardSubtitle')}
        decorProps={{ type: 'icon', visual: 'Refresh', size: 'size32' }}
        onPress={() => setSheet('replace')}
      />
      <ReplaceCardBottomSheet visible={sheet === 'replace'} onClose={() => setSheet(undefined)} />
      {sheet === 'pin' && (
        <PaymentCardPINBottomSheet
          onClose={({ pinWasRevealed }) => {
            setSheet(undefined)
            if (pinWasRevealed) markSeen('pinCodeFirstViewedDate')
          }}
        />
      )}
    </ScreenContainer>
  )
}
