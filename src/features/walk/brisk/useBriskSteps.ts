import { useCallback, useEffect, useState } from 'react'
import { useAppState } from '@/foundation/hooks'
import { pedometer } from '@/platform/pedometer'
import { useSubscribeToStepsCountChange } from '../steps/liveSteps'
import type { BriskDates } from './briskWalks'
import { countBriskSteps } from './countBriskSteps'

/** The steps so far, counted again whenever the phone signals some and at each return to the app. */
export function useBriskSteps(briskDates: BriskDates) {
  const isActive = useAppState() === 'active'
  const [steps, setSteps] = useState(0)
  // What can't be read now may be there the next time.
  const look = useCallback(() => void countBriskSteps(briskDates).then(setSteps, () => {}), [briskDates])
  useEffect(() => {
    if (isActive) look()
  }, [look, isActive])
  useSubscribeToStepsCountChange(look)
  useEffect(() => {
    const subscription = pedometer.watch(look)
    return () => subscription.remove()
  }, [look])
  return steps
}
