import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  AskGlassesRenewalEligibility: undefined
  /** `isRecent`: the member remembers a pair of the last two years. */
  DisplayGlassesRenewalEligibility: { isEligible?: boolean; isRecent?: boolean } | undefined
  SightHasChanged: undefined
}

export const glassesRenewal: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    AskGlassesRenewalEligibility: () => import('./AskGlassesRenewalEligibilityScreen'),
    DisplayGlassesRenewalEligibility: () => import('./DisplayGlassesRenewalEligibilityScreen'),
    SightHasChanged: () => import('./SightHasChangedScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
