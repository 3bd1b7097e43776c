import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

/** The label and the route of the button that is shown once a debt is paid. */
export interface AfterRepayment {
  onSuccessCTALabel?: string
  onSuccessReturnTo?: string
}

interface Routes {
  Overpayment: AfterRepayment | undefined
  OverpaymentDetails: undefined
  OverpaymentExplanation: {
    overpaymentEvent: { eventDate: string; overpaymentAmount: number | null }
    isPrivacyReason: boolean
  }
  OverpaymentAmountChoice: AfterRepayment & { userId: Id }
  AniCreditCardRecovery: undefined
  CardSaveSuccessful: undefined
}

/** What we paid by mistake, and how it comes back. */
export const overpayment: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Overpayment: () => import('./OverpaymentScreen'),
    OverpaymentDetails: () => import('./OverpaymentDetailsScreen'),
    OverpaymentExplanation: () => import('./OverpaymentExplanationScreen'),
    OverpaymentAmountChoice: {
      load: () => import('./OverpaymentAmountChoiceScreen'),
      getId: ({ userId }) => String(userId),
    },
    AniCreditCardRecovery: () => import('./AniCreditCardRecoveryScreen'),
    CardSaveSuccessful: () => import('./CardSaveSuccessfulScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('insuranceOverpaymentsLink', '/insurance/overpayments', { name: 'Overpayment' })],
}
