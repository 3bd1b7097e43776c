import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  UpdateBankingInfo: undefined
  UpdateSettlementIban: undefined
  UpdateSettlementIbanSuccess: undefined
  UpdateBillingIbanFlow: undefined
  UpdateBillingIban: undefined
  UpdateBillingIbanSignSepa: undefined
  UpdateBillingIbanSuccess: undefined
  UpdatePaymentCard: undefined
  /** The card that is being replaced, or null for a first one. */
  UpdatePaymentCardSuccess: { currentCardId: string | null }
}

const inBillingFlow = { in: 'UpdateBillingIbanFlow' }

/** The account that is reimbursed, the account that is debited, and the bank card. */
export const bank: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UpdateBankingInfo: () => import('./UpdateBankingInfoScreen'),
    UpdateSettlementIban: () => import('./UpdateSettlementIbanScreen'),
    UpdateSettlementIbanSuccess: () => import('./UpdateIbanSuccessScreen'),
    UpdateBillingIbanFlow: () => import('../../../signing/SepaNavigator'),
    UpdateBillingIban: { ...inBillingFlow, load: () => import('./UpdateBillingIbanScreen') },
    UpdateBillingIbanSignSepa: { ...inBillingFlow, load: () => import('./UpdateBillingIbanSignSepaScreen') },
    // Outside the flow, whose form it must not lead back to.
    UpdateBillingIbanSuccess: () => import('./UpdateIbanSuccessScreen'),
    UpdatePaymentCard: () => import('./UpdatePaymentCardScreen'),
    UpdatePaymentCardSuccess: () => import('./UpdatePaymentCardSuccessScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
