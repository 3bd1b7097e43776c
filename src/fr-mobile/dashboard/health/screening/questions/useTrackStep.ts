import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { SurveyTextKey } from '../survey/surveyText'
import type { CategoryId } from '../survey/types'

interface Step {
  category: CategoryId
  index?: number
  /** The key and not the words, which may name the member's child. */
  question?: SurveyTextKey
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
