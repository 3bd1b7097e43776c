/*
 * Plays one standalone video on a dark full page, reports the view and records how far the member
 * got. The outer component waits for the video and settles which space the events name. The inner
 * one mounts only with a loaded video, so its hooks can read the record without checks.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useStandaloneVideo, type StandaloneVideoRecord } from '@/api-sdk/content/exercises'
import { useSpaceWithSlug } from '@/api-sdk/content/spaces'
import { useCurrentUserId } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useLatest } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useDatoContentProgressState } from '@/shared/health-content/progress/contentProgress'
import { FullScreenVideo } from '@/shared/health-content/video/FullScreenVideo'
import { PendingVideo } from '@/shared/health-content/video/PendingVideo'
import { getExerciseSubtitle } from '../programs/program/descriptions'
import { useT as useProgramT } from '../programs/program/typed'
import type { SpacesScreen } from './typed'

export default function SpaceVideoPlayerScreen({ route }: SpacesScreen<'SpaceVideoPlayer'>) {
  const { videoId, spaceSlug } = route.params
  const video = useStandaloneVideo({ id: videoId })
  const space = useSpaceWithSlug({ slug: spaceSlug })

  const close = useCloseScreen()

  // The film plays without its space, which only the events name.
  if (!video.data || space.isLoading) return <PendingVideo queries={[video]} onClose={close} />
  // The slug decides whether the events name a space at all. If the space couldn't be loaded,
  // `spaceId` is undefined while the slug from the route is still sent.
  return (
    <SpaceVideo
      video={video.data}
      space={spaceSlug ? { spaceId: space.data?.id, spaceSlug } : {}}
      onClose={close}
    />
  )
}

interface Props {
  video: StandaloneVideoRecord
  /**
   * Both are optional, as a route without a slug passes an empty record.
   */
  space: { spaceId?: string; spaceSlug?: string }
  onClose(): void
}

function SpaceVideo({ video, space, onClose }: Props) {
  const programT = useProgramT()
  const { id, title, source, subtitles } = video
  const [, updateProgressState] = useDatoContentProgressState(useCurrentUserId())
  const { trackEvent } = useTracking()
  // `useLatest` holds the newest closure, so the event carries the current title and space without
  // these becoming dependencies of the focus effect.
  const trackView = useLatest(() =>
    trackEvent({
      name: 'screen_viewed',
      properties: { content: 'SpaceVideoPlayer', item: { videoId: id, videoTitle: title, ...space } },
    }),
  )
  // `useFocusEffect` runs on each focus, and again when its callback changes while the screen is
  // focused. The memoised callback keeps a mere re-render from counting as another view.
  useFocusEffect(useCallback(() => trackView.current(), [trackView]))

  return (
    <Screen.Container backgroundColor="grey900">
      <FullScreenVideo
        film={source}
        hasColors
        title={title}
        subtitle={getExerciseSubtitle(video, programT)}
        subtitlesUri={subtitles?.url}
        trackingData={{ id, type: 'SpaceVideo', ...space }}
        onMaxProgress={(progressPct) =>
          updateProgressState({ contentId: id, contentType: video.__typename, progressPct })
        }
        onClose={onClose}
        // Not the record: it tells what the member watches.
        onError={(error) => Logger.warn('Unable to play space video', { error })}
      />
    </Screen.Container>
  )
}
