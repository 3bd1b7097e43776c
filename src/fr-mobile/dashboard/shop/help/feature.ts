import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** Without a slug, the help of all stores. `parentSections` are the slugs that led to the article. */
  KivoShopHelp: { slug?: string; parentSections?: string[] } | undefined
  KivoShopChatTriage: { context: 'eyewear' | 'contactLenses' }
  WellbeingHelp: undefined
}

export const shopHelp: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    KivoShopHelp: {
      load: () => import('./KivoShopHelpScreen'),
      in: 'KivoShopJourney',
      trackingId: (params) => params?.slug,
      getId: (params) => params?.slug ?? 'all',
    },
    KivoShopChatTriage: {
      load: () => import('./triage/KivoShopChatTriageScreen'),
      in: 'KivoShopJourney',
      getId: ({ context }) => context,
    },
    WellbeingHelp: { load: () => import('./WellbeingHelpScreen'), in: 'WellbeingJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
