import type { Feature } from '@/shared/common-mobile/app/feature'

export interface DayEndRoutes {
  HealthProgramPostExercise: { programSlug: string; taskId: string }
  HealthProgramPostExerciseCheckup: { programSlug: string; eventSlug: string }
}

const IN = 'HealthProgramNavigator'

/** What follows a finished day: how it went, favourites, a word to the coach, a check-up. */
export const programDayEnd: Feature<DayEndRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramPostExercise: { load: () => import('./HealthProgramPostExerciseScreen'), in: IN },
    HealthProgramPostExerciseCheckup: {
      load: () => import('./HealthProgramPostExerciseCheckupScreen'),
      in: IN,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
