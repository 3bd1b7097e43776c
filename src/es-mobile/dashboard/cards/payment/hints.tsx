import { Alert, Button, Icon, TextButton } from '@/design-system'
import { useT } from '../../../typed'

export function RevealPINAlert({ onPress }: { onPress(): void }) {
  const t = useT()
  return (
    <Alert
      variant="informative"
      icon={<Icon visual="TpCard" />}
      title={t('app:paymentProfile.pinAlert.title')}
      description={t('app:paymentProfile.pinAlert.description')}
    >
      <Button size="sm" onPress={onPress}>
        {t('app:paymentProfile.pinAlert.action')}
      </Button>
    </Alert>
  )
}

export function AddToWalletAlert({ onViewInstructions }: { onViewInstructions(): void }) {
  const t = useT()
  return (
    <Alert
      variant="informative"
      icon={<Icon visual="LightBulb" />}
      title={t('app:paymentProfile.walletAlert.title')}
      description={t('app:paymentProfile.walletAlert.description')}
    >
      <TextButton onPress={onViewInstructions}>{t('app:paymentProfile.walletAlert.cta')}</TextButton>
    </Alert>
  )
}
