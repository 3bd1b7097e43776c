import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** A film of the section on glasses. */
  EyewearVideoModal: { slug: string }
}

/** The help on glasses, in the help center and in the shop. */
export const eyewearHelp: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { EyewearVideoModal: { load: () => import('./EyewearVideoModalScreen'), as: 'modal' } },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
