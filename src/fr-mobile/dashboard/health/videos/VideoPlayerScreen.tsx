import { useStandaloneVideo } from '@/api-sdk/content/exercises'
import { Logger } from '@/foundation/logger'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingVideo } from '@/shared/health-content/video/PendingVideo'
import type { FrScreen } from '../../../typed'
import { useDismissWatchedCard } from '../for-you/useDismissWatchedCard'
import { SubtitledVideo } from './SubtitledVideo'

/** A film that stands alone. A programme that it belongs to opens afterwards. */
export default function VideoPlayerScreen({ navigation, route }: FrScreen<'VideoPlayer'>) {
  const { videoId, hiddenControlsOnStart, forYouItemId, programSlug } = route.params
  const video = useStandaloneVideo({ id: videoId })
  const dismissWatchedCard = useDismissWatchedCard(forYouItemId)
  const close = useCloseScreen()

  function leave() {
    if (!programSlug) return void close()
    navigation.navigate('HealthTab', { redirectTo: 'healthProgram', redirectToParams: { programSlug } })
  }

  if (!video.data) return <PendingVideo queries={[video]} onClose={leave} />
  const { title, source } = video.data
  return (
    <SubtitledVideo
      record={video.data}
      film={source}
      title={title}
      hiddenControlsOnStart={hiddenControlsOnStart}
      trackingData={{ id: videoId, type: 'Video' }}
      onMaxProgress={dismissWatchedCard}
      onClose={leave}
      // Not the record: it tells what the member watches.
      onError={(error) => Logger.warn('Unable to play video', { error })}
    />
  )
}
