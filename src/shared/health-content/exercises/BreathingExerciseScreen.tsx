import type { ExerciseScreen } from '../typed'

export default function BreathingExerciseScreen(_: ExerciseScreen<'BreathingExercise'>) {
  return null
}
