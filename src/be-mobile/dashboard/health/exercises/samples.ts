import { sampleRoutes } from '@test/routes/samples'
import { exerciseLibrary } from './feature'

const chosen = { exerciseId: 'b-1', categoryId: '148536068' }

export const samples = sampleRoutes(exerciseLibrary, {
  MeditationAndBreathingExerciseIntroductionScreen: chosen,
  MeditationAndBreathingExercisePlayerScreen: chosen,
})
