import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

const READ_AFTER_SECONDS = 30

interface Space {
  spaceId?: string
  spaceSlug?: string
}

/** Tells analytics that the article was opened, that somebody stayed to read it, and how far they came. */
export function useTrackReading(article: PreventionArticleRecord, { spaceId, spaceSlug }: Space) {
  const { trackEvent } = useTracking()

  useEffect(() => {
    const { id, trackingName, title } = article
    const item = { id, trackingName, title, spaceId, spaceSlug }
    trackEvent({ name: 'screen_viewed', properties: { content: 'PreventionArticleScreen', item } })
  }, [article, spaceId, spaceSlug, trackEvent])

  const trackContent = useCallback(
    (name: string, measure: { duration: number } | { progress: number }) => {
      const item = { type: 'article', id: article.id, name: article.trackingName, spaceId, spaceSlug }
      trackEvent({ name, properties: { item, ...measure } })
    },
    [article, spaceId, spaceSlug, trackEvent],
  )

  useFocusEffect(
    useCallback(() => {
      const read = () => trackContent('content_viewed', { duration: READ_AFTER_SECONDS })
      const timer = setTimeout(read, READ_AFTER_SECONDS * 1000)
      return () => clearTimeout(timer)
    }, [trackContent]),
  )

  return { trackScrolled: (progress: number) => trackContent('content_scrolled', { progress }) }
}
