/*
 * Renders a warning with a fixed explanation and a retry button; the caller supplies the title and
 * the function that loads again.
 */
import { Alert } from '@/design-system'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { useT } from '../../typed'

/** Stands where a person's cover couldn't be loaded. */
export function RetryAlert({ title, onRetry }: { title?: string; onRetry(): unknown }) {
  const t = useT()
  return (
    <Alert isAnswer variant="warning" title={title} description={t('app:coverage.loadFailed')}>
      <RetryButton variant="secondary" size="sm" onRetry={onRetry} />
    </Alert>
  )
}
