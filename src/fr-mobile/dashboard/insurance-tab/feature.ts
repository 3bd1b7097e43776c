import type { Feature } from '@/shared/common-mobile/app/feature'
import { SHOULD_DISPLAY_INSURANCE_TAB_BADGE } from './badge'
import type { InsuranceTabSubTab } from './segment'

interface Routes {
  InsuranceTab: { subTab?: InsuranceTabSubTab; highlightDocumentGroupId?: number } | undefined
}

export const insuranceTab: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    InsuranceTab: { load: () => import('./InsuranceTabScreen'), in: 'Dashboard', aliases: ['CarnetTab'] },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  signOut: [SHOULD_DISPLAY_INSURANCE_TAB_BADGE],
}
