import type { SessionFilm } from './HealthProgramExerciseVideoPlayer'
import type { Playhead } from './playhead'
import type { ExerciseProgress } from './progress'

/**
 * Lets one seek run at a time: of those that come meanwhile, only the latest waits. `isPanning` says that the
 * finger is still on the bar.
 */
export function createSeeker(playhead: Pick<Playhead, 'aim'>) {
  let isUnderWay = false
  let pending: { target: ExerciseProgress; isPanning: boolean } | undefined

  return async function seek(film: SessionFilm | null, target: ExerciseProgress, isPanning: boolean) {
    playhead.aim(target)
    pending = { target, isPanning }
    if (isUnderWay) return
    isUnderWay = true
    while (pending) {
      const next: typeof pending = pending
      pending = undefined
      // A film that fails says so by itself.
      await film?.seekTo(next.target, !next.isPanning).catch(() => {})
      if (!pending && !next.isPanning) playhead.aim(undefined)
    }
    isUnderWay = false
  }
}
