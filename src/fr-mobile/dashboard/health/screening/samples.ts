/*
 * Builds sample routes, with 'sleep' as the category of both question screens.
 */
import { sampleRoutes } from '@test/routes/samples'
import { screening } from './feature'

export const samples = sampleRoutes(screening, {
  LifestyleScreeningQuestionIntro: { category: 'sleep' },
  LifestyleScreeningQuestion: { category: 'sleep' },
})
