import type { Feature } from '@/shared/common-mobile/app/feature'

export interface TaskOfProgram {
  programSlug: string
  taskId: string
}

export interface TaskRoutes {
  HealthProgramTask: TaskOfProgram
  HealthProgramTaskSkipModal: TaskOfProgram
  HealthProgramTaskFeedbackModal: TaskOfProgram
  HealthProgramTaskCompleted: TaskOfProgram
  HealthProgramEducationExercise: TaskOfProgram & { exerciseId: string }
  /** For testers. */
  HealthProgramDebugModal: { programSlug: string }
}

const IN = 'HealthProgramNavigator'

/** One day of a programme, from its start to its end. */
export const programTask: Feature<TaskRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramTask: {
      load: () => import('./HealthProgramTaskScreen'),
      in: IN,
      getId: ({ taskId }) => taskId,
      trackingId: ({ taskId }) => taskId,
    },
    HealthProgramTaskSkipModal: {
      load: () => import('./HealthProgramTaskSkipModalScreen'),
      in: IN,
      as: 'sheet',
    },
    HealthProgramTaskFeedbackModal: {
      load: () => import('./HealthProgramTaskFeedbackModalScreen'),
      in: IN,
      as: 'sheet',
    },
    HealthProgramTaskCompleted: {
      load: () => import('./completed/HealthProgramTaskCompletedScreen'),
      in: IN,
    },
    HealthProgramEducationExercise: { load: () => import('./HealthProgramEducationExerciseScreen'), in: IN },
    HealthProgramDebugModal: { load: () => import('./HealthProgramDebugModalScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
