import type { breathingSummary, meditationSummary } from '@/api-sdk/content/exercises'
import type { ValueOf } from '@/api-sdk/content/fields'
import { getTotalTime } from './breathingTime'

type Exercise = ValueOf<typeof breathingSummary> | ValueOf<typeof meditationSummary>

/** "12:30" is 12 minutes, "12:31" is 13, and editors also write "12 min". */
export function clockMinutes(duration: string) {
  const [minutes = 0, seconds = 0] = duration.split(':').map((part) => Number.parseInt(part, 10))
  return minutes + (seconds > 30 ? 1 : 0)
}

/** How long a list says that it takes. A started minute of breathing counts, and nothing takes no time at all. */
export function exerciseMinutes(exercise: Exercise) {
  const minutes =
    exercise.__typename === 'StandaloneBreathingExerciseRecord'
      ? Math.ceil(getTotalTime(exercise.breathingSequence) / 60_000)
      : clockMinutes(exercise.duration)
  return minutes || 1
}
