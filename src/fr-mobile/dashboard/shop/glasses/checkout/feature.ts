import type { Id } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../../links/memberLink'

interface Routes {
  /** `forKid`: they were chosen for a child, who may also wear an adult's frame. */
  EyewearCheckout: { frameId: Id; frameCode?: string; forKid?: boolean }
  EyewearCheckoutSuccess: { orderId?: number; frameCode?: string } | undefined
  // The answers of its steps are in the flow's context.
  EyewearCheckoutAni: undefined
  EyewearCheckoutAniFirstMonth: undefined
  /** `isPicked`: it was chosen before, and can be removed. */
  EyewearCheckoutDocumentPreview: { file: LocalFile; isPicked?: boolean }
  EyewearCheckoutTT: undefined
  EyewearCheckoutBeneficiarySelection: undefined
  EyewearCheckoutBlueFilterOption: undefined
  EyewearCheckoutClipOnOption: undefined
  EyewearCheckoutPrescription: undefined
  EyewearCheckoutPrescriptionPreview: { file: LocalFile }
  EyewearCheckoutPrescriptionChecker: undefined
  EyewearCheckoutPupillaryDistance: undefined
  EyewearCheckoutDelivery: undefined
  EyewearCheckoutConfirm: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'EyewearCheckout' })

/** From a frame to its order. */
export const glassesCheckout: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearCheckout: {
      load: () => import('./EyewearCheckoutNavigator'),
      options: { gestureEnabled: false },
      getId: ({ frameId, forKid }) => `${frameId} ${Boolean(forKid)}`,
    },
    EyewearCheckoutAni: step(() => import('./gates/AniScreen')),
    EyewearCheckoutAniFirstMonth: step(() => import('./gates/AniFirstMonthScreen')),
    EyewearCheckoutDocumentPreview: step(() => import('./gates/DocumentPreviewScreen')),
    EyewearCheckoutTT: step(() => import('./gates/TeletransmissionScreen')),
    EyewearCheckoutBeneficiarySelection: step(() => import('./gates/BeneficiarySelectionScreen')),
    EyewearCheckoutBlueFilterOption: step(() => import('./options/BlueFilterOptionScreen')),
    EyewearCheckoutClipOnOption: step(() => import('./options/ClipOnOptionScreen')),
    EyewearCheckoutPrescription: step(() => import('./prescription/PrescriptionScreen')),
    EyewearCheckoutPrescriptionPreview: step(() => import('./prescription/PrescriptionPreviewScreen')),
    EyewearCheckoutPrescriptionChecker: step(() => import('./prescription/PrescriptionCheckerScreen')),
    EyewearCheckoutPupillaryDistance: step(() => import('./prescription/PupillaryDistanceScreen')),
    EyewearCheckoutDelivery: step(() => import('./DeliveryScreen')),
    EyewearCheckoutConfirm: step(() => import('./ConfirmScreen')),
    EyewearCheckoutSuccess: {
      load: () => import('./SuccessScreen'),
      in: 'EyewearJourney',
      trackingId: (params) => params?.frameCode,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('eyewearCheckoutLink', '/eyewear/checkout', ({ query }) => {
      const frameId = query.get('frame_id') ?? ''
      // Without an id there is no frame to ask for.
      if (!/\w/.test(frameId)) return { name: 'ShopTab', params: { storeType: 'glasses' } }
      const frameCode = query.get('frame_code') ?? undefined
      // Mails write "false" here too, and mean a child's.
      return {
        name: 'EyewearCheckout',
        params: { frameId, frameCode, forKid: Boolean(query.get('for_kid')) },
      }
    }),
  ],
}
