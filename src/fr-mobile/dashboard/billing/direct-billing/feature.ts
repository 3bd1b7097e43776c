import type { Feature } from '@/shared/common-mobile/app/feature'
import type { ContractToPay } from '../payments/debt'

interface Routes {
  DirectBilling: undefined
  DirectBillingCardPayment: undefined
  DirectBillingFirstPaymentSuccess: ContractToPay
  CardHealthPaymentSuccessful: ContractToPay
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
