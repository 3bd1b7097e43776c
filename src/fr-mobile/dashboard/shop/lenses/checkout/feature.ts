import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { LocalFile } from '@/platform/files'

interface Routes {
  ContactLensCheckout: undefined
  ContactLensCheckoutSuccess: { orderId?: number } | undefined
  // The answers of its steps are in the flow's context.
  ContactLensCheckoutPrescription: undefined
  ContactLensCheckoutPrescriptionPreview: { file: LocalFile }
  ContactLensCheckoutPrescriptionChecker: undefined
  ContactLensCheckoutDelivery: undefined
  ContactLensCheckoutConfirm: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'ContactLensCheckout' })

export const lensCheckout: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ContactLensCheckout: {
      load: () => import('./ContactLensCheckoutNavigator'),
      options: { gestureEnabled: false },
    },
    ContactLensCheckoutPrescription: step(() => import('./PrescriptionScreen')),
    ContactLensCheckoutPrescriptionPreview: step(() => import('./PrescriptionPreviewScreen')),
    ContactLensCheckoutPrescriptionChecker: step(() => import('./PrescriptionCheckerScreen')),
    ContactLensCheckoutDelivery: step(() => import('./DeliveryScreen')),
    ContactLensCheckoutConfirm: step(() => import('./ConfirmScreen')),
    ContactLensCheckoutSuccess: { load: () => import('./SuccessScreen'), in: 'ContactLensJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
