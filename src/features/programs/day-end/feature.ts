import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'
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

/** What follows a finished day: how it went, favourites, a word to the coach, a talk with them, a check-up. */
export const programDayEnd: Feature<DayEndRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramPostExercise: programPage(() => import('./HealthProgramPostExerciseScreen')),
    HealthProgramPostExerciseAppointment: programPage(
      () => import('./HealthProgramPostExerciseAppointmentScreen'),
    ),
    HealthProgramPostExerciseCheckup: {
      ...programPage(() => import('./checkup/HealthProgramPostExerciseCheckupScreen')),
      getId: ({ programSlug, eventSlug }) => `${programSlug} ${eventSlug}`,
    },
    HealthProgramPostExerciseVideo: programPage(() => import('./HealthProgramPostExerciseVideoScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
