import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'
import type { ExerciseOfTask } from '../task/feature'

export interface WritingRoutes {
  HealthProgramWrittenExercise: ExerciseOfTask
  HealthProgramWrittenExerciseCompleted: ExerciseOfTask
  HealthProgramAIExercise: ExerciseOfTask
  HealthProgramAIExerciseCompleted: ExerciseOfTask & { justCompleted?: boolean }
}

/** Exercises that the member answers in writing, alone or with the assistant. */
export const programWriting: Feature<WritingRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramWrittenExercise: {
      ...programPage(() => import('./written/HealthProgramWrittenExerciseScreen')),
      getId: ({ exerciseId }) => exerciseId,
    },
    HealthProgramWrittenExerciseCompleted: programPage(
      () => import('./written/HealthProgramWrittenExerciseCompletedScreen'),
    ),
    HealthProgramAIExercise: programPage(() => import('./assistant/HealthProgramAIExerciseScreen')),
    HealthProgramAIExerciseCompleted: programPage(
      () => import('./assistant/HealthProgramAIExerciseCompletedScreen'),
    ),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
