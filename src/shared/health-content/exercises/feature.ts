import type { Feature } from '@/shared/common-mobile/app/feature'

interface Common {
  /** The space from which it was opened. */
  spaceId?: string
  spaceSlug?: string
  /** A way back, or a cross when it has replaced another screen. */
  showBack?: boolean
  showClose?: boolean
}

export interface ExerciseRoutes {
  BreathingExercise: Common & { breathingExerciseId?: string }
  MeditationExercise: Common & { meditationExerciseId?: string }
}

/** Breathing exercises and meditations that play by themselves, opened by their id. */
export const exercises: Feature<ExerciseRoutes> = {
  routes: {
    BreathingExercise: {
      load: () => import('./BreathingExerciseScreen'),
      getId: ({ breathingExerciseId }) => breathingExerciseId,
      trackingId: ({ breathingExerciseId }) => breathingExerciseId,
    },
    MeditationExercise: {
      load: () => import('./MeditationExerciseScreen'),
      getId: ({ meditationExerciseId }) => meditationExerciseId,
      trackingId: ({ meditationExerciseId }) => meditationExerciseId,
    },
  },
}

/** For every country whose screens play an exercise. */
export const exerciseTexts: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
