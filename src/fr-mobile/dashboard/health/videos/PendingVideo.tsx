import { StatusBar } from 'expo-status-bar'
import type { ComponentProps } from 'react'
import { Screen } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useEscapeKey } from '@/shared/health-content/video/useEscapeKey'
import { VideoControl } from '@/shared/health-content/video/VideoControl'

interface Props {
  query: ComponentProps<typeof PendingPage>['queries'][number]
  onClose(): void
}

const nothingYet = { isPaused: true, isLoading: true, currentTime: 0, play() {}, pause() {}, seekTo() {} }

/** Stands for a film whose record isn't there: the player that is about to begin, or what went wrong. */
export function PendingVideo({ query, onClose }: Props) {
  useEscapeKey(onClose)
  if (query.error) return <PendingPage queries={[query]} mayBeGone />
  return (
    <Screen.Container backgroundColor="black">
      <StatusBar style="light" />
      <VideoControl {...nothingYet} onClose={onClose} />
    </Screen.Container>
  )
}
