import type { BeScreen } from '../../../typed'

export default function ExerciseIntroductionScreen(_: BeScreen<'MeditationAndBreathingExerciseIntroductionScreen'>) {
  return null
}
