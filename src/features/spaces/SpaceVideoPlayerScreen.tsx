import { useFocusEffect } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useStandaloneVideo, type StandaloneVideoRecord } from '@/api-sdk/content/exercises'
import { useSpaceWithSlug } from '@/api-sdk/content/spaces'
import { useCurrentUserId } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useLatest } from '@/foundation/hooks'
import { Image } from '@/platform/Image'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useDatoContentProgressState } from '@/shared/health-content/progress/contentProgress'
import { VideoPlayer } from '@/shared/health-content/video/VideoPlayer'
import { getExerciseSubtitle } from '../programs/program/descriptions'
import { useT as useProgramT } from '../programs/texts/typed'
import type { SpacesScreen } from './typed'

/** Long enough to see that the film is over. */
const LEAVE_AFTER_MS = 1000

export default function SpaceVideoPlayerScreen({ navigation, route }: SpacesScreen<'SpaceVideoPlayer'>) {
  const { videoId, spaceSlug } = route.params
  const video = useStandaloneVideo({ id: videoId })
  const space = useSpaceWithSlug({ slug: spaceSlug })
  const close = useLatest(useCloseScreen())
  const [hasEnded, setHasEnded] = useState(false)

  useEffect(() => {
    if (!hasEnded) return
    const timer = setTimeout(() => navigation.isFocused() && close.current(), LEAVE_AFTER_MS)
    return () => clearTimeout(timer)
  }, [hasEnded, navigation, close])

  // The film plays without its space, which only the events name.
  const queries = space.isLoading ? [video, space] : [video]
  if (!video.data || space.isLoading) return <PendingPage queries={queries} mayBeGone />
  return (
    <SpaceVideo
      video={video.data}
      space={spaceSlug ? { spaceId: space.data?.id, spaceSlug } : {}}
      onClose={close.current}
      onEnded={setHasEnded}
    />
  )
}

interface Props {
  video: StandaloneVideoRecord
  space: { spaceId?: string; spaceSlug?: string }
  onClose(): void
  /** False when the member plays it again. */
  onEnded(hasEnded: boolean): void
}

function SpaceVideo({ video, space, onClose, onEnded }: Props) {
  const programT = useProgramT()
  const { id, title, source, subtitles } = video
  const [, updateProgressState] = useDatoContentProgressState(useCurrentUserId())
  const { trackEvent } = useTracking()
  const trackView = useLatest(() =>
    trackEvent({
      name: 'screen_viewed',
      properties: { content: 'SpaceVideoPlayer', item: { videoId: id, videoTitle: title, ...space } },
    }),
  )
  useFocusEffect(useCallback(() => trackView.current(), [trackView]))

  return (
    <Screen.Container backgroundColor="grey900">
      <StatusBar style="light" />
      <Image source={null} blurhash={source.blurhash} style={StyleSheet.absoluteFill} />
      <VideoPlayer
        style={styles.player}
        title={title}
        subtitle={getExerciseSubtitle(video, programT)}
        source={{ uri: source.video.streamingUrl }}
        subtitlesUri={subtitles?.url}
        aspectRatio={source.width / source.height}
        trackingData={{ id, type: 'SpaceVideo', ...space }}
        onMaxProgress={(progressPct) =>
          updateProgressState({ contentId: id, contentType: video.__typename, progressPct })
        }
        onVideoPlayerEvent={(type) => type === 'resumed' && onEnded(false)}
        onEnd={() => onEnded(true)}
        onClose={onClose}
        // Not the record: it tells what the member watches.
        onError={(error) => Logger.warn('Unable to play space video', { error })}
      />
    </Screen.Container>
  )
}

const styles = StyleSheet.create({
  // The colours behind the film stay quiet.
  player: { position: 'absolute', inset: 0, backgroundColor: '#000000b3' },
})
