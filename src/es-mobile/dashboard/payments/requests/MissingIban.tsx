import { useIbanQuery } from '@/api-sdk/es/claims'
import { Alert, Button } from '@/design-system'
import { useOpen, useT } from '../../../typed'
import { isAwaitingMoney, type ListedRequest } from './requests'

/** A claim can leave while nobody knows whether there is an account to pay into. */
export function MissingIban({ requests }: { requests: readonly ListedRequest[] }) {
  const t = useT()
  const open = useOpen()
  const isAwaited = requests.some(isAwaitingMoney)
  const { data: account } = useIbanQuery({ enabled: isAwaited })
  if (!isAwaited || !account || account.iban) return null
  return (
    <Alert
      variant="warning"
      highContrast
      description={t('app:postCare.requestIban.description')}
      sx={{ marginVertical: '$px12' }}
    >
      <Button size="sm" onPress={open('RequestIban')}>
        {t('app:payments.addIban')}
      </Button>
    </Alert>
  )
}
