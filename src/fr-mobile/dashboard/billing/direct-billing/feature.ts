import type { Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import type { Feature } from '@/shared/common-mobile/app/feature'

export interface PaidContract {
  contractType: ContractType
  contractId: Id
}

interface Routes {
  DirectBilling: undefined
  DirectBillingCardPayment: undefined
  DirectBillingFirstPaymentSuccess: PaidContract
  CardHealthPaymentSuccessful: PaidContract
}

const paymentResult = () => import('./CardHealthPaymentSuccessfulScreen')

/** A member who is billed themselves, and not through the company, pays a premium by card. */
export const directBilling: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    DirectBilling: () => import('../../../signing/SepaNavigator'),
    DirectBillingCardPayment: { in: 'DirectBilling', load: () => import('./DirectBillingCardPaymentScreen') },
    DirectBillingFirstPaymentSuccess: { in: 'DirectBilling', load: paymentResult },
    CardHealthPaymentSuccessful: paymentResult,
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
