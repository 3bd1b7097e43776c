import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  IndividualPricesInfoModal: undefined
}

/** What the cover would cost with other people on it. */
export const costSimulator: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    IndividualPricesInfoModal: { load: () => import('./IndividualPricesInfoModalScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
