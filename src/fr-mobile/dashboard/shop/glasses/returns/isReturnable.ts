import type { EyewearOrder } from '@/api-sdk/fr/glassesOrders'

/** An invoice settles the sale. */
export const isReturnable = ({ status, isInvoiced }: Pick<EyewearOrder, 'status' | 'isInvoiced'>) =>
  status === 'delivered' && !isInvoiced
