import { useEffect, useEffectEvent, useRef } from 'react'
import { useWindowDimensions, type ScrollView } from 'react-native'
import { getProgressPathOffsetForIndex } from '@/shared/common-mobile/progress-path/positions'
import { verticalSineWavePathProperties } from '@/shared/common-mobile/progress-path/shapes'
import { getFirstInterestingStep, type CollectiveChallengeStep } from './steps'

/** The member first sees the path as a whole. */
const DELAY_MS = 500

/** Brings what the member may want to do or see first a little above the middle of the screen. */
export function useScrollToFirstInterestingElement(steps: readonly CollectiveChallengeStep[]) {
  const scrollView = useRef<ScrollView>(null)
  const { height } = useWindowDimensions()
  const target = getFirstInterestingStep(steps)
  const scroll = useEffectEvent(() => {
    const y =
      target < 0 ? 0 : getProgressPathOffsetForIndex(steps.length, target, verticalSineWavePathProperties)
    scrollView.current?.scrollTo({ y: Math.max(y - 0.4 * height, 0), animated: true })
  })
  // Not when the window is resized: whoever has scrolled away stays there.
  useEffect(() => {
    const timer = setTimeout(scroll, DELAY_MS)
    return () => clearTimeout(timer)
  }, [target])
  return scrollView
}
