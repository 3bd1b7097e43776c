import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

export interface ChosenExercise {
  exerciseId: string
  /** The category in which the member found it. */
  categoryId?: string
}

interface Routes {
  /** `exerciseId` opens that exercise above the library. */
  MeditationAndBreathingExercisesLibrary: { exerciseId?: string } | undefined
  MeditationAndBreathingExerciseIntroductionScreen: ChosenExercise
  MeditationAndBreathingExercisePlayerScreen: ChosenExercise
}

export const exerciseLibrary: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    MeditationAndBreathingExercisesLibrary: () => import('./ExercisesLibraryScreen'),
    MeditationAndBreathingExerciseIntroductionScreen: () => import('./ExerciseIntroductionScreen'),
    MeditationAndBreathingExercisePlayerScreen: () => import('./ExercisePlayerScreen'),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [
    memberLink('meditationAndBreathingExerciseLink', '/meditation-and-breathing-exercise', ({ query }) => ({
      name: 'MeditationAndBreathingExercisesLibrary',
      params: { exerciseId: query.get('exercise_id') ?? undefined },
    })),
  ],
}
