import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

export function PaymentCardRow() {
  const t = useT()
  const open = useOpen()
  const status = useKivoPayOnboardingStatusQuery().data
  if (!status) return null
  const isActive = status.kivoPayProfileStatus === 'active'
  return (
    <ProfileRow
      icon="Wallet"
      title={t('app:kivoCards.kivoPaymentCard.tabTitle')}
      subtitle={t(`app:kivoCards.kivoPaymentCard.${isActive ? 'summary' : 'get'}`)}
      onPress={open(isActive ? 'KivoCards' : 'KivoPaymentCardOnboarding')}
    />
  )
}
