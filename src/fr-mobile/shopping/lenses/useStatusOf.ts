import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { useJustPaid } from '@/shared/common-mobile/payments/useCardPayment'
import { paymentOf } from './paymentOf'

/** Gives how an order stands. The insurer may hear of a payment long after the member. */
export function useStatusOf() {
  const justPaid = useJustPaid()
  return ({ id, status }: Pick<ContactLensOrder, 'id' | 'status'>): ContactLensOrder['status'] =>
    status === 'unpaid' && justPaid[paymentOf(id)] !== undefined ? 'paid' : status
}
