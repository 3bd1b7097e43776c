/*
 * Plays the request to stand still, then runs two opposite three-second holds on the measured
 * distance. An unbroken good reading completes the step, an unbroken bad one fails it, and a
 * switch between them cancels the running hold and starts the other.
 */
import { useState } from 'react'
import { useSoundAutoplay } from '../../sounds/useSoundAutoplay'
import { acuityTestDistanceCheck, AcuityTestDistanceCheckResult } from '../distance'
import { DistanceInfo } from './DistanceInfo'
import type { MeasuredStepProps } from './MoveBack'
import { useDoActionIfAssertedThroughoutTimeout } from './useDoActionIfAssertedThroughoutTimeout'

const HOLD_MS = 3000

/** Once it has asked the member to stand still, it finds out whether they do. */
export function DontMove({ onComplete, onFail, ...info }: MeasuredStepProps & { onFail(): void }) {
  // Keeps both holds off while the sound plays, so swaying during the request counts for neither.
  const [hasAsked, setHasAsked] = useState(false)
  useSoundAutoplay({ sound: 'dontMoveSound', onComplete: () => setHasAsked(true) })
  const isGood = acuityTestDistanceCheck(info.distance) === AcuityTestDistanceCheckResult.Good
  useDoActionIfAssertedThroughoutTimeout({
    isAsserted: hasAsked && isGood,
    action: onComplete,
    timeout: HOLD_MS,
  })
  useDoActionIfAssertedThroughoutTimeout({
    isAsserted: hasAsked && !isGood,
    action: onFail,
    timeout: HOLD_MS,
  })
  return <DistanceInfo {...info} />
}
