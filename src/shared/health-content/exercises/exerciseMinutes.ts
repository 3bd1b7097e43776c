import type { breathingSummary, meditationSummary } from '@/api-sdk/content/exercises'
import type { ValueOf } from '@/api-sdk/content/fields'
import { getTotalTime } from './breathingTime'

type Exercise = ValueOf<typeof breathingSummary> | ValueOf<typeof meditationSummary>

/** How long a list says that it takes. A started minute of breathing counts; a meditation's only past its half. */
export function exerciseMinutes(exercise: Exercise) {
  if (exercise.__typename === 'StandaloneBreathingExerciseRecord')
    return Math.ceil(getTotalTime(exercise.breathingSequence) / 60_000)
  const [minutes = 0, seconds = 0] = exercise.duration.split(':').map(Number)
  return minutes + (seconds > 30 ? 1 : 0)
}
