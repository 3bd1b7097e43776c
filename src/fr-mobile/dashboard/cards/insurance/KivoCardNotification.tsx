import type { Notification } from '@/api-sdk/fr/records/user'
import { Alert, Button, Icon } from '@/design-system'
import { useOpen, useT } from '../../../typed'

interface Props {
  tpCardStatusNotification: Notification
  canUseDigitalVersion: boolean
}

export function KivoCardNotification({
  tpCardStatusNotification: { parameters },
  canUseDigitalVersion,
}: Props) {
  const t = useT()
  const open = useOpen()
  const look = { variant: 'informative', icon: <Icon visual="TpCard" /> } as const

  if (parameters?.isPendingCreation === true) {
    const useIt = canUseDigitalVersion ? ` ${t('app:kivoCardNotification.pending.message_use_it')}` : ''
    return (
      <Alert
        {...look}
        title={t('app:kivoCardNotification.pending.title')}
        description={t('app:kivoCardNotification.pending.message') + useIt}
      />
    )
  }
  return (
    <Alert
      {...look}
      title={t('app:kivoCardNotification.default.title')}
      description={t('app:kivoCardNotification.default.message')}
    >
      <Button
        variant="secondary"
        size="sm"
        sx={{ alignSelf: 'flex-start', marginTop: '$px8' }}
        onPress={open('KivoCardStatus', { isInRenewalPeriod: parameters?.isInRenewalPeriod })}
      >
        {t('app:kivoCardNotification.default.cta')}
      </Button>
    </Alert>
  )
}
