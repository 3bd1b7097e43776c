import { useTransition } from 'react'
import { Announcement, Box, Screen, type BannerProps } from '@/design-system'
import { useT } from '../typed'

interface Props extends Pick<BannerProps, 'title' | 'touchesTopEdge'> {
  onRetry(): Promise<unknown>
}

/** One calm line about what couldn't be asked. A press asks again, and it stays busy until the answer. */
export function RetryBanner({ title, onRetry, touchesTopEdge }: Props) {
  const t = useT()
  const [isBusy, start] = useTransition()
  return (
    <Box role="alert">
      <Announcement>{title}</Announcement>
      <Screen.Banner
        touchesTopEdge={touchesTopEdge}
        title={isBusy ? t('commonMobile:loading') : title}
        onPress={() => start(async () => void (await onRetry()))}
      />
    </Box>
  )
}
