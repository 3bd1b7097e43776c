import { useEffect } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { getOrigin } from './visitedScreens'

/** Reports which help page was opened, and from where. `name` is what analytics knows it by. */
export function useTrackHelpVisit(screen: 'HelpArticleV2' | 'HelpSectionV2', slug: string, name = slug) {
  const { trackEvent } = useTracking()
  useEffect(() => {
    const origin = getOrigin(screen, slug)
    const item = {
      ...origin,
      ...(origin.origin_name === 'HelpListShowSuggestedArticles' && { origin_name: 'Help' }),
      destination_name: screen,
      destination_content: name,
    }
    trackEvent({ name: 'link_clicked', properties: { name, item } })
    trackEvent({ name: 'screen_viewed', properties: { content: slug, item: origin } })
  }, [screen, slug, name, trackEvent])
}
