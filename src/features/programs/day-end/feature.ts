import type { Feature } from '@/shared/common-mobile/app/feature'
import type { TaskOfProgram } from '../task/feature'

export interface EventOfProgram {
  programSlug: string
  eventSlug: string
}

interface DayEndRoutes {
  HealthProgramPostExercise: TaskOfProgram
  HealthProgramPostExerciseAppointment: EventOfProgram
  HealthProgramPostExerciseCheckup: EventOfProgram
  HealthProgramPostExerciseVideo: EventOfProgram
}

const IN = 'HealthProgramNavigator'

/** What follows a finished day: how it went, favourites, a word to the coach, a talk with them, a check-up. */
export const programDayEnd: Feature<DayEndRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramPostExercise: { load: () => import('./HealthProgramPostExerciseScreen'), in: IN },
    HealthProgramPostExerciseAppointment: {
      load: () => import('./HealthProgramPostExerciseAppointmentScreen'),
      in: IN,
    },
    HealthProgramPostExerciseCheckup: {
      load: () => import('./checkup/HealthProgramPostExerciseCheckupScreen'),
      in: IN,
      getId: ({ programSlug, eventSlug }) => `${programSlug} ${eventSlug}`,
    },
    HealthProgramPostExerciseVideo: { load: () => import('./HealthProgramPostExerciseVideoScreen'), in: IN },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
