import type { Feature } from '@/shared/common-mobile/app/feature'

interface Chosen {
  exerciseId: string
  /** The category in which the member found it. */
  categoryId?: string
}

interface Routes {
  MeditationAndBreathingExercisesLibrary: { exerciseId?: string } | undefined
  MeditationAndBreathingExerciseIntroductionScreen: Chosen
  MeditationAndBreathingExercisePlayerScreen: Chosen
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
}
