import type { TransactionKey } from '@/api-sdk/es/transactions'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** A notification's parameters. The screen acts on them once and clears them. */
  Payments: { refresh?: boolean; transactionToOpen?: TransactionKey } | undefined
  TransactionDetails: TransactionKey
}

export const payments: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Payments: { load: () => import('./PaymentsScreen'), in: 'Dashboard' },
    TransactionDetails: {
      load: () => import('./transactions/details/TransactionDetailsScreen'),
      onlyWith: ['food', 'transport', 'nursery'],
      getId: ({ ref }) => ref,
    },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
