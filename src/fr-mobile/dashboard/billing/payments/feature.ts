import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Payments: undefined
  PaymentDetails: { paymentId: Id }
  InvoiceDetails: { id: Id }
}

/** What was debited, and what is to come. */
export const payments: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Payments: () => import('./PaymentsScreen'),
    // What became of one payment isn't true of the next.
    PaymentDetails: {
      load: () => import('./PaymentDetailsScreen'),
      getId: ({ paymentId }) => String(paymentId),
    },
    InvoiceDetails: () => import('./InvoiceDetailsScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
