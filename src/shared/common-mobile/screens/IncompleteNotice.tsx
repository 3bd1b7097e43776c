import { useTransition } from 'react'
import { Alert, Button } from '@/design-system'
import { useT } from '../typed'

interface Props {
  /** For a list that lacks something for another reason. */
  message?: string
  onRetry(): Promise<unknown>
}

/** Stands above a list whose query `isIncomplete`: a member must not take what is left for the whole. */
export function IncompleteNotice({ message, onRetry }: Props) {
  const t = useT()
  const [isBusy, start] = useTransition()
  return (
    <Alert
      variant="warning"
      highContrast
      description={message ?? t('commonMobile:incompleteNotice')}
      sx={{ marginVertical: '$px12' }}
    >
      <Button size="sm" progress={isBusy} onPress={() => start(async () => void (await onRetry()))}>
        {t('app:cta.retry')}
      </Button>
    </Alert>
  )
}
