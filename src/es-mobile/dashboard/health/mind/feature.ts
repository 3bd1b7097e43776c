import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  Wellbeing: { exerciseId?: string } | undefined
  MindScreen: { exerciseId?: string } | undefined
  RedirectToMindScreen: { exerciseId?: string } | undefined
}

/** The tab of the breathing exercises and meditations, and the link to one of them. */
export const mind: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Wellbeing: { load: () => import('./MindScreen'), in: 'Dashboard' },
    MindScreen: { load: () => import('./MindScreen'), onlyWith: ['kivo_dravo'] },
    RedirectToMindScreen: () => import('./RedirectToMindScreen'),
  },
  texts: { es: () => import('./texts/es.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('meditationAndBreathingExerciseLink', '/meditation-and-breathing-exercise', ({ query }) => {
      const exerciseId = query.get('exercise_id')
      return { name: 'RedirectToMindScreen', params: exerciseId ? { exerciseId } : undefined }
    }),
  ],
}
