import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'
import type { TaskOfProgram } from '../task/feature'

export interface PlayerRoutes {
  /** Without an exercise, the day's main one. */
  HealthProgramLiveExercisePlayer: TaskOfProgram & { exerciseId?: string }
  /** The film with which a programme presents itself. */
  HealthProgramVideo: { programSlug: string }
  /** An exercise of a programme, played from a health space or sent by a professional. */
  SpaceProgramExercisePlayer: { exerciseId: string; spaceSlug?: string }
}

export const programPlayer: Feature<PlayerRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramLiveExercisePlayer: {
      ...programPage(() => import('./HealthProgramLiveExercisePlayerScreen')),
      trackingId: ({ taskId }) => taskId,
    },
    HealthProgramVideo: programPage(() => import('./HealthProgramVideoScreen')),
    SpaceProgramExercisePlayer: {
      load: () => import('./SpaceProgramExercisePlayerScreen'),
      trackingId: ({ exerciseId }) => exerciseId,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
