import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ContactLensBarcodeScannerModal: undefined
  ContactLensProductNotFoundModal: undefined
}

/** Finds lenses by the barcode on their box. */
export const lensScanner: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ContactLensBarcodeScannerModal: { load: () => import('./BarcodeScannerScreen'), as: 'modal' },
    ContactLensProductNotFoundModal: { load: () => import('./ProductNotFoundScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
