import type { BeScreen } from '../../../typed'

export default function ExercisePlayerScreen(_: BeScreen<'MeditationAndBreathingExercisePlayerScreen'>) {
  return null
}
