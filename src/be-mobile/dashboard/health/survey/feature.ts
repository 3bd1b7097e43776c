/*
 * Registers the survey as a route with texts in three languages. The screen and the texts sit
 * behind dynamic imports, so each is loaded only when asked for.
 */
import type { Feature } from '@/shared/common-mobile/app/feature'

/** Each is also the key of a topic. */
export const HEALTH_INTERESTS = ['sleep', 'nutrition', 'stress'] as const
/**
 * The union follows the list, so a new interest is added there alone, but it also needs its own
 * texts and topic.
 */
export type HealthInterest = (typeof HEALTH_INTERESTS)[number]

interface Routes {
  HealthInterestsSurvey: { healthInterest: HealthInterest }
}

export const interestsSurvey: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    HealthInterestsSurvey: {
      load: () => import('./HealthInterestsSurveyScreen'),
      // The interest identifies the screen, so surveys about sleep and stress are two screens,
      // each with its own answers.
      getId: ({ healthInterest }) => healthInterest,
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
