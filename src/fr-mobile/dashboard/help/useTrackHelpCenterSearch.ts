import { useCallback, useRef } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useLatest } from '@/foundation/hooks'

/** Reports the last search of a burst, even when the member has left by then. */
export function useTrackHelpCenterSearch() {
  const tracking = useLatest(useTracking())
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  return useCallback(
    (text: string, hasResults: boolean) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => {
        const properties = { name: 'help_center_search', text }
        tracking.current.trackEvent({ name: 'search_submitted', properties })
        if (!hasResults) tracking.current.trackEvent({ name: 'search_no_result_returned', properties })
      }, 250)
    },
    [tracking],
  )
}
