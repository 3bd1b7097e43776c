import type { ExerciseScreen } from '../typed'

export default function MeditationExerciseScreen(_: ExerciseScreen<'MeditationExercise'>) {
  return null
}
