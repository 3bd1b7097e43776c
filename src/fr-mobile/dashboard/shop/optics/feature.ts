import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** A remark on what a store offers; `context` names the store. */
  ContactLensCatalogFeedback: { context: string }
  EyewearCatalogFeedback: { context: string }
  /** Asks how the member likes what has arrived. Only notifications open it. */
  KivoShopOrderRatingModal: { orderId: number; type: 'glasses' | 'contactLenses' }
}

/** What the orders of glasses and of contact lenses have in common, and say in the same words. */
export const optics: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ContactLensCatalogFeedback: {
      load: () => import('./feedback/CatalogFeedbackScreen'),
      in: 'ContactLensJourney',
    },
    EyewearCatalogFeedback: { load: () => import('./feedback/CatalogFeedbackScreen'), in: 'EyewearJourney' },
    KivoShopOrderRatingModal: { load: () => import('./feedback/OrderRatingScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
