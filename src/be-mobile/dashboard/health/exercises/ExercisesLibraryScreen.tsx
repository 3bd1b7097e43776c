import type { BeScreen } from '../../../typed'

export default function ExercisesLibraryScreen(_: BeScreen<'MeditationAndBreathingExercisesLibrary'>) {
  return null
}
