import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'

export interface TaskOfProgram {
  programSlug: string
  taskId: string
}

export interface ExerciseOfTask extends TaskOfProgram {
  exerciseId: string
}

export interface TaskRoutes {
  HealthProgramTask: TaskOfProgram
  HealthProgramTaskSkipModal: TaskOfProgram
  HealthProgramTaskFeedbackModal: TaskOfProgram
  HealthProgramTaskCompleted: TaskOfProgram
  HealthProgramEducationExercise: ExerciseOfTask
  /** For testers. */
  HealthProgramDebugModal: { programSlug: string }
}

/** One day of a programme, from its start to its end. */
export const programTask: Feature<TaskRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramTask: {
      ...programPage(() => import('./HealthProgramTaskScreen')),
      getId: ({ taskId }) => taskId,
      trackingId: ({ taskId }) => taskId,
    },
    HealthProgramTaskSkipModal: {
      ...programPage(() => import('./HealthProgramTaskSkipModalScreen')),
      as: 'sheet',
    },
    HealthProgramTaskFeedbackModal: {
      ...programPage(() => import('./HealthProgramTaskFeedbackModalScreen')),
      as: 'sheet',
    },
    HealthProgramTaskCompleted: programPage(() => import('./completed/HealthProgramTaskCompletedScreen')),
    HealthProgramEducationExercise: programPage(() => import('./HealthProgramEducationExerciseScreen')),
    HealthProgramDebugModal: { load: () => import('./HealthProgramDebugModalScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
