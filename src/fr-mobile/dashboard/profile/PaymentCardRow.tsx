import { useOpen, useT } from '../../typed'
import { useCardStep } from '../cards/payment/cardStep'
import { ProfileRow } from './ProfileRow'

/** Whoever holds a card keeps its row after the cover has ended. */
export function PaymentCardRow() {
  const t = useT()
  const open = useOpen()
  const step = useCardStep()
  if (!step) return null
  return (
    <ProfileRow
      icon="Wallet"
      title={t('app:kivoCards.kivoPaymentCard.tabTitle')}
      subtitle={t(`app:kivoCards.kivoPaymentCard.${step.text}`)}
      onPress={open(step.route)}
    />
  )
}
