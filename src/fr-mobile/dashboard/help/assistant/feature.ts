import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** `startNewContact` comes first, or the contact under way goes on. */
  AutomatedAnswersScreen: undefined
}

/** The assistant answers first; a person takes over when that is not enough. */
export const helpAssistant: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { AutomatedAnswersScreen: () => import('./AutomatedAnswersScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
