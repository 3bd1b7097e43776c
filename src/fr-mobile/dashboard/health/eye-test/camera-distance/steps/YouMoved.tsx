/*
 * Warns by sound and on screen that the member has moved, and completes when the sound ends.
 */
import { useSoundAutoplay } from '../../sounds/useSoundAutoplay'
import { DistanceInfo } from './DistanceInfo'
import type { MeasuredStepProps } from './MoveBack'

export function YouMoved({ onComplete, ...info }: MeasuredStepProps) {
  useSoundAutoplay({ sound: 'youMovedSound', onComplete })
  return <DistanceInfo {...info} showWarning />
}
