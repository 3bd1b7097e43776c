import { Alert } from '@/design-system'
import { useT } from '../typed'
import { RetryButton } from './RetryButton'

interface Props {
  /** For a list that lacks something for another reason. */
  message?: string
  onRetry(): Promise<unknown>
}

/** Stands above a list whose query `isIncomplete`: a member must not take what is left for the whole. */
export function IncompleteNotice({ message, onRetry }: Props) {
  const t = useT()
  return (
    <Alert
      isAnswer
      variant="warning"
      highContrast
      description={message ?? t('commonMobile:incompleteNotice')}
      sx={{ marginVertical: '$px12' }}
    >
      <RetryButton size="sm" onRetry={onRetry} />
    </Alert>
  )
}
