import type { Feature } from '@/shared/common-mobile/app/feature'
import type { ContractToPay } from '../payments/debt'
import type { RecoveryStatus } from './recoveryContent'

interface Routes {
  BillingRecovery: ContractToPay & { unpaidInvoiceStatus?: RecoveryStatus }
}

/** What is unpaid, and what happens next. */
export const billingRecovery: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    // A notification of another contract's debt must not find this one's payment on the page.
    BillingRecovery: {
      load: () => import('./BillingRecoveryScreen'),
      getId: ({ contractType, contractId }) => `${contractType} ${contractId}`,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
