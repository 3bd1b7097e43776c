import { useTransition, type ComponentProps } from 'react'
import { Button } from '@/design-system'
import { useT } from '../typed'

interface Props extends Pick<ComponentProps<typeof Button>, 'size' | 'variant'> {
  onRetry(): unknown
}

/** Stays busy until the try has ended: what it stands for shows its failure until then. */
export function RetryButton({ onRetry, ...button }: Props) {
  const t = useT()
  const [isBusy, start] = useTransition()
  return (
    <Button {...button} progress={isBusy} onPress={() => start(async () => void (await onRetry()))}>
      {t('app:cta.retry')}
    </Button>
  )
}
