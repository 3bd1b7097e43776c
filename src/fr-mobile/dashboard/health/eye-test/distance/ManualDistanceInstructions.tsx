/*
 * Plays the walking instructions that fit the chosen setup and completes when they end. It draws
 * nothing; other setups get the manual sound.
 */
import { useAcuityContext } from '../context'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'

/** Tells once how to step back. */
export function ManualDistanceInstructions({ onComplete }: { onComplete(): void }) {
  const { distanceSetupType } = useAcuityContext()
  useSoundAutoplay({
    onComplete,
    sound: distanceSetupType === 'heelToToe' ? 'walkBackHeelToToeSound' : 'walkBackManualSound',
  })
  return null
}
