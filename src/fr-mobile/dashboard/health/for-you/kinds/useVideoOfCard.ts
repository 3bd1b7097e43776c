import { useStandaloneVideo } from '@/api-sdk/content/exercises'
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { asText } from '@/shared/common-mobile/notifications/values'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../../typed'

/** The film that an item leads to. A card without one isn't drawn, but keeps its place until that is known. */
export function useVideoOfCard(item: ForYouItem) {
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const videoId = asText(item.meta?.videoDatoId)
  const { data: video, isPending } = useStandaloneVideo({ id: videoId })

  function play() {
    if (!videoId) return
    navigation.navigate('VideoPlayer', { videoId, forYouItemId: item.id, hiddenControlsOnStart: true })
    trackEvent({ name: 'for_you_item_clicked', properties: { item } })
  }
  return { video, hasVideo: Boolean(videoId) && (isPending || Boolean(video)), play }
}
