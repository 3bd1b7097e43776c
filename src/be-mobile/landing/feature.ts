/*
 * Describes the landing page and its login sheet for members who are signed out. Neither route
 * takes parameters, and both load on demand.
 */
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Landing: undefined
  LandingLoginBottomSheet: undefined
}

export const landing: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  when: 'signedOut',
  routes: {
    Landing: () => import('./BeLandingScreen'),
    LandingLoginBottomSheet: { load: () => import('./LandingLoginSheetScreen'), as: 'sheet' },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
