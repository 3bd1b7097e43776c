import { first, sampleRoutes } from '@test/routes/samples'
import type { BillingHistory } from '@/api-sdk/fr/individual/billingHistory'
import { payments } from './feature'

export const samples = sampleRoutes(payments, {
  PaymentDetails: async (get) => {
    const history = await get<BillingHistory>('/users/101/billing_history')
    return { paymentId: first(history.payments).id }
  },
  InvoiceDetails: async (get) => {
    const history = await get<BillingHistory>('/users/101/billing_history')
    return { id: first(history.invoices).id }
  },
})
