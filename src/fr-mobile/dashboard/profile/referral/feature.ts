import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Referral: undefined
  ReferralLevelInfo: { level: number }
}

export const referral: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Referral: () => import('./ReferralScreen'),
    ReferralLevelInfo: () => import('./ReferralLevelInfoScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
