import { useEffect } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

/** Tells each time that a tab of the scores is shown, but never the scores. */
export function useTrackTab(index: number, tab: 'Wellbeing' | 'Health') {
  const { trackEvent } = useTracking()
  useEffect(
    () =>
      trackEvent({
        name: 'screen_viewed',
        properties: { content: 'LifestyleScreeningScore', item: { index, tab } },
      }),
    [trackEvent, index, tab],
  )
}
