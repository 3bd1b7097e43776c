import { useState } from 'react'
import { HStack, ListItem, VStack } from '@/design-system'
import { useHasPaymentsTab } from '../../../member/paymentsTab'
import { useOpen, useT } from '../../../typed'
import { PaymentCardDetailsBottomSheet } from '../reveal/PaymentCardDetailsBottomSheet'
import { PaymentCardPINBottomSheet } from '../reveal/PaymentCardPINBottomSheet'
import { useCardOnboarding } from '../useCardOnboarding'
import type { IssuedCard } from '../useMemberPaymentCard'
import { CardActionButton } from './CardActionButton'
import { AddToWalletAlert, RevealPINAlert } from './hints'
import { LockAction } from './LockAction'
import { PaymentCard } from './PaymentCard'
import { AddToWalletInstructionsBottomSheet, FirstTimeGreetingBottomSheet } from './sheets'

export function UserPaymentProfile({ card }: { card: IssuedCard }) {
  const t = useT()
  const open = useOpen()
  const { isUnseen, markSeen } = useCardOnboarding()
  const [sheet, setSheet] = useState<'details' | 'pin' | 'wallet'>()
  // It stays closed even when the server fails to record it.
  const [wasGreeted, setWasGreeted] = useState(false)
  const close = () => setSheet(undefined)
  const hasPaymentsTab = useHasPaymentsTab()

  return (
    <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
      <PaymentCard lastFourDigits={card.lastFourDigits} isLocked={card.isLocked} />
      <HStack sx={{ alignItems: 'flex-start' }}>
        <CardActionButton
          icon="Eye"
          label={t('app:paymentProfile.actions.details')}
          onPress={() => setSheet('details')}
        />
        <LockAction card={card} />
        <CardActionButton
          icon="Settings"
          label={t('app:paymentProfile.actions.settings')}
          onPress={open('CardSettings', { cardFormFactor: card.formFactor })}
        />
      </HStack>
      {/* During a leave or after the job, somebody else's payment must still be seen. */}
      {!hasPaymentsTab && (
        <ListItem
          title={t('app:tabIconLabelPayments')}
          decorProps={{ type: 'icon', visual: 'Bills', size: 'size32' }}
          onPress={open('CardPayments')}
        />
      )}
      {card.formFactor === 'physical' && isUnseen('pinCodeFirstViewedDate') && (
        <RevealPINAlert onPress={() => setSheet('pin')} />
      )}
      <AddToWalletAlert onViewInstructions={() => setSheet('wallet')} />

      <AddToWalletInstructionsBottomSheet visible={sheet === 'wallet'} onClose={close} />
      <FirstTimeGreetingBottomSheet
        visible={!sheet && !wasGreeted && isUnseen('firstTimeGreetingViewedDate')}
        onClose={() => {
          setWasGreeted(true)
          markSeen('firstTimeGreetingViewedDate')
        }}
      />
      {sheet === 'details' && <PaymentCardDetailsBottomSheet onClose={close} />}
      {sheet === 'pin' && (
        <PaymentCardPINBottomSheet
          isFirstTime
          onClose={({ pinWasRevealed }) => {
            close()
            if (pinWasRevealed) markSeen('pinCodeFirstViewedDate')
          }}
        />
      )}
    </VStack>
  )
}
