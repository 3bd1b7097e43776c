import type { Feature } from '@/shared/common-mobile/app/feature'
import type { TaskOfProgram } from '../task/feature'

export interface PlayerRoutes {
  /** Without an exercise, the day's main one. */
  HealthProgramLiveExercisePlayer: TaskOfProgram & { exerciseId?: string }
  /** The film with which a programme presents itself. */
  HealthProgramVideo: { programSlug: string }
  /** An exercise of a programme, played from a health space or sent by a professional. */
  SpaceProgramExercisePlayer: { exerciseId: string; spaceSlug?: string }
}

const IN = 'HealthProgramNavigator'

export const programPlayer: Feature<PlayerRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramLiveExercisePlayer: {
      load: () => import('./HealthProgramLiveExercisePlayerScreen'),
      in: IN,
      trackingId: ({ taskId }) => taskId,
    },
    HealthProgramVideo: { load: () => import('./HealthProgramVideoScreen'), in: IN },
    SpaceProgramExercisePlayer: {
      load: () => import('./SpaceProgramExercisePlayerScreen'),
      trackingId: ({ exerciseId }) => exerciseId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
