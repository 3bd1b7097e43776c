import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ShopCartScreen: undefined
  ShopBerriesEducationModal: undefined
  WellbeingJourney: undefined
  WellbeingCheckoutSuccess: { orderId?: string } | undefined
}

/** The cart of the wellbeing store, its payment, and the berries that pay a part of it. */
export const shopCheckout: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ShopCartScreen: () => import('./ShopCartScreen'),
    ShopBerriesEducationModal: { load: () => import('./ShopBerriesEducationModalScreen'), as: 'sheet' },
    WellbeingJourney: {
      load: () => import('./WellbeingJourneyNavigator'),
      options: { gestureEnabled: false },
    },
    WellbeingCheckoutSuccess: {
      load: () => import('./WellbeingCheckoutSuccessScreen'),
      in: 'WellbeingJourney',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
