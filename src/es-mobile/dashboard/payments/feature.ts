import type { TransactionKey } from '@/api-sdk/es/transactions'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Payments: undefined
  CardPayments: undefined
  /** Open to every member: a refund may come after the benefit has ended. */
  TransactionDetails: TransactionKey
}

export const payments: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Payments: { load: () => import('./PaymentsScreen'), in: 'Dashboard' },
    CardPayments: () => import('./transactions/CardPaymentsScreen'),
    TransactionDetails: {
      load: () => import('./transactions/details/TransactionDetailsScreen'),
      getId: ({ ref }) => ref,
    },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
