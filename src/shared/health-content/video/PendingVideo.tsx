import { StatusBar } from 'expo-status-bar'
import type { ComponentProps } from 'react'
import { Screen } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useEscapeKey } from './useEscapeKey'
import { VideoControl } from './VideoControl'

interface Props extends Pick<ComponentProps<typeof PendingPage>, 'queries'> {
  onClose(): void
}

const nothingYet = { isPaused: true, isLoading: true, currentTime: 0, play() {}, pause() {}, seekTo() {} }

/** Stands for a film whose record isn't there: the player that is about to begin, or what went wrong. */
export function PendingVideo({ queries, onClose }: Props) {
  useEscapeKey(onClose)
  if (queries.some(({ error }) => error)) return <PendingPage queries={queries} mayBeGone />
  return (
    <Screen.Container backgroundColor="black">
      <StatusBar style="light" />
      <VideoControl {...nothingYet} onClose={onClose} />
    </Screen.Container>
  )
}
