import type { ContactLensCorrection } from '@/api-sdk/fr/contactLenses'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** `variation` chooses both eyes beforehand, as after a scanned box. */
  ContactLensProduct: { productId: number; variation?: ContactLensCorrection }
  ContactLensCart: undefined
}

/** The page of a lens or a solution, and the cart. */
export const lensProduct: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ContactLensProduct: {
      load: () => import('./ContactLensProductScreen'),
      in: 'ContactLensJourney',
      getId: ({ productId }) => String(productId),
    },
    ContactLensCart: { load: () => import('../cart/ContactLensCartScreen'), in: 'ContactLensJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
