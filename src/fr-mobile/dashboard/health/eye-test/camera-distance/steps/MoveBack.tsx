/*
 * Sends the member back by sound and shows the current distance until it has been good for 1.5
 * seconds without a break. A single reading that isn't good starts the wait over, so walking
 * quickly through the right place doesn't complete the step.
 */
import { useSoundAutoplay } from '../../sounds/useSoundAutoplay'
import { acuityTestDistanceCheck, AcuityTestDistanceCheckResult } from '../distance'
import { DistanceInfo } from './DistanceInfo'
import { useDoActionIfAssertedThroughoutTimeout } from './useDoActionIfAssertedThroughoutTimeout'

export interface MeasuredStepProps {
  /** In millimetres. */
  distance: number
  onComplete(): void
  onSwitchToManualDistanceSetup(): void
}

export function MoveBack({ onComplete, ...info }: MeasuredStepProps) {
  useSoundAutoplay({ sound: 'walkBackSound' })
  useDoActionIfAssertedThroughoutTimeout({
    isAsserted: acuityTestDistanceCheck(info.distance) === AcuityTestDistanceCheckResult.Good,
    action: onComplete,
    timeout: 1500,
  })
  return <DistanceInfo {...info} />
}
