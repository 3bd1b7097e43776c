import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import { playerControls } from '../controls/feature'

export interface ExerciseOpening {
  /** The space from which it was opened. */
  spaceId?: string
  spaceSlug?: string
  /** A way back, or a cross when it has replaced another screen. */
  showBack?: boolean
  showClose?: boolean
  /** For an opener that wants to know how far the member came: 0 to 1. */
  callbacks?: CallbacksKey<{ onMaxProgress(part: number): void }>
}

export interface ExerciseRoutes {
  BreathingExercise: ExerciseOpening & { breathingExerciseId?: string }
  MeditationExercise: ExerciseOpening & { meditationExerciseId?: string }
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

/** A country may open them to visitors, for whom these texts don't load at the start. */
const textsOf = [playerControls, exerciseTexts]

/** Breathing exercises and meditations that play by themselves, opened by their id. */
export const exercises: Feature<ExerciseRoutes> = {
  routes: {
    BreathingExercise: {
      load: () => import('./BreathingExerciseScreen'),
      textsOf,
      getId: ({ breathingExerciseId }) => breathingExerciseId,
      trackingId: ({ breathingExerciseId }) => breathingExerciseId,
    },
    MeditationExercise: {
      load: () => import('./MeditationExerciseScreen'),
      textsOf,
      getId: ({ meditationExerciseId }) => meditationExerciseId,
      trackingId: ({ meditationExerciseId }) => meditationExerciseId,
    },
  },
}
