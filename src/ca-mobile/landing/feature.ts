import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Landing: undefined
  LandingLoginBottomSheet: undefined
}

export const landing: Feature<Routes, keyof typeof import('./texts/en.json')> = {
  when: 'signedOut',
  routes: {
    Landing: () => import('./CaLandingScreen'),
    LandingLoginBottomSheet: { load: () => import('./LandingLoginSheetScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
