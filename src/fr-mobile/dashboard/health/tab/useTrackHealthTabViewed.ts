import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { shownOnTab } from './shownOnTab'

/** Once for each visit, when loading is over. */
export function useTrackHealthTabViewed(isLoading: boolean, shown: ReturnType<typeof shownOnTab>) {
  const { trackEvent } = useTracking()
  const latest = useLatest(shown)
  const isSent = useRef(false)
  useFocusEffect(useCallback(() => () => void (isSent.current = false), []))
  useFocusEffect(
    useCallback(() => {
      if (isLoading || isSent.current) return
      isSent.current = true
      trackEvent({ name: 'screen_viewed', properties: { content: 'health_tab', item: latest.current } })
    }, [isLoading, latest, trackEvent]),
  )
}
