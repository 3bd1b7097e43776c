/*
 * Gives both exercise routes a sample id to open with.
 */
import { sampleRoutes } from '@test/routes/samples'
import { exercises } from './feature'

export const samples = sampleRoutes(exercises, {
  BreathingExercise: { breathingExerciseId: 'b-1' },
  MeditationExercise: { meditationExerciseId: 'm-1' },
})
