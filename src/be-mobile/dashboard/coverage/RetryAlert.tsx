import { Alert, Button } from '@/design-system'
import { useT } from '../../typed'

/** Stands where a person's cover couldn't be loaded. */
export function RetryAlert({ title, onRetry }: { title?: string; onRetry(): unknown }) {
  const t = useT()
  return (
    <Alert variant="warning" title={title} description={t('app:coverage.loadFailed')}>
      <Button variant="secondary" size="sm" onPress={() => void onRetry()}>
        {t('app:cta.retry')}
      </Button>
    </Alert>
  )
}
