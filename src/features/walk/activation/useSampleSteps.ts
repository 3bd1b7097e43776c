import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useReducedMotion } from '@/design-system'

const TICK_MS = 750
const SAMPLES = [0, 2500, 5000, 7500, 9999]
/** For whom nothing may move. */
const STILL_SAMPLE = 7500

/** A day's steps in a few seconds, again and again. It starts afresh whenever the page comes to the front. */
export function useSampleSteps() {
  const isStill = useReducedMotion()
  const [tick, setTick] = useState(0)
  useFocusEffect(
    useCallback(() => {
      setTick(0)
      if (isStill) return
      const timer = setInterval(() => setTick((former) => former + 1), TICK_MS)
      return () => clearInterval(timer)
    }, [isStill]),
  )
  return isStill ? STILL_SAMPLE : (SAMPLES[tick % SAMPLES.length] ?? 0)
}
