import { useCallback, useEffect, useRef } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

interface Tracked {
  name: string
  /** Another one is counted anew. */
  content?: string
}

/** In hundredths of the page. */
const DEPTHS = [25, 50, 75, 100]

/** Tells analytics how far down a page is read, each depth once. */
export function useScrollViewScrollingTracking({ name, content }: Tracked) {
  const { trackEvent } = useTracking()
  const reached = useRef(0)
  useEffect(() => {
    reached.current = 0
  }, [name, content])

  const onScroll = useCallback(
    ({ scrollPercent }: { scrollPercent: number }) => {
      for (const value of DEPTHS) {
        if (value <= reached.current || scrollPercent < value / 100) continue
        reached.current = value
        trackEvent({ name: 'view_scrolled', properties: { name, content, value } })
      }
    },
    [name, content, trackEvent],
  )
  return { onScroll }
}
