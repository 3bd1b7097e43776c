import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

interface Step {
  category?: string
  index?: number
  question?: string
}

/** Tells each time that a step of the questions is looked at, but never what is answered. */
export function useTrackStep(content: string, { category, index, question }: Step) {
  const { trackEvent } = useTracking()
  useFocusEffect(
    useCallback(
      () =>
        trackEvent({
          name: 'screen_viewed',
          properties: { content, item: { category, index, question } },
        }),
      [trackEvent, content, category, index, question],
    ),
  )
}
