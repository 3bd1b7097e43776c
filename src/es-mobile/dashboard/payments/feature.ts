import type { TransactionKey } from '@/api-sdk/es/transactions'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Payments: undefined
  /** Open to every member: a refund may come after the benefit has ended. */
  TransactionDetails: TransactionKey
}

export const payments: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Payments: { load: () => import('./PaymentsScreen'), in: 'Dashboard' },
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
