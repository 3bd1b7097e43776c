import { useRef } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useTimeSpentOnScreen } from './useTimeSpentOnScreen'

/** Reports how far and how long a story was followed. Call what it gives with the index of each slide that shows. */
export function useStoryReport(id: string, slideCount: number) {
  const { trackEvent } = useTracking()
  const furthest = useRef(0)

  useTimeSpentOnScreen((seconds) =>
    trackEvent({
      name: 'content_closed',
      properties: {
        item: { id, name: id, type: 'story' },
        time_spent: Math.round(seconds),
        percent_completed: Math.round(((furthest.current + 1) / slideCount) * 100),
      },
    }),
  )
  return (index: number) => {
    furthest.current = Math.max(furthest.current, index)
  }
}
