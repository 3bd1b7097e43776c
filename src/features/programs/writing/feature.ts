import type { Feature } from '@/shared/common-mobile/app/feature'
import type { TaskOfProgram } from '../task/feature'

export type ExerciseOfTask = TaskOfProgram & { exerciseId: string }

export interface WritingRoutes {
  HealthProgramWrittenExercise: ExerciseOfTask
  HealthProgramWrittenExerciseCompleted: ExerciseOfTask
  HealthProgramAIExercise: ExerciseOfTask
  HealthProgramAIExerciseCompleted: ExerciseOfTask & { justCompleted?: boolean }
}

const IN = 'HealthProgramNavigator'

/** Exercises that the member answers in writing, alone or with the assistant. */
export const programWriting: Feature<WritingRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramWrittenExercise: {
      load: () => import('./written/HealthProgramWrittenExerciseScreen'),
      in: IN,
      getId: ({ exerciseId }) => exerciseId,
    },
    HealthProgramWrittenExerciseCompleted: {
      load: () => import('./written/HealthProgramWrittenExerciseCompletedScreen'),
      in: IN,
    },
    HealthProgramAIExercise: { load: () => import('./assistant/HealthProgramAIExerciseScreen'), in: IN },
    HealthProgramAIExerciseCompleted: {
      load: () => import('./assistant/HealthProgramAIExerciseCompletedScreen'),
      in: IN,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
