import { useMemo, useState } from 'react'
import type { PrescriptionContent, PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import type { Delivery } from './delivery/CheckoutDeliveryForm'

/** What the member has told so far of an order of glasses or lenses. It lives as long as the flow is open. */
export interface OpticsCheckout extends Delivery {
  /** The paper among the family's documents. */
  prescriptionId?: number
  /** The paper that the member goes on with, whatever the opticians take it for. */
  confirmedId?: number
  prescriptionContent?: PrescriptionContent
  /** Of the last check. */
  prescriptionProblems: readonly PrescriptionProblem[]
}

export interface CheckoutFlow<Checkout = OpticsCheckout> {
  checkout: Checkout
  /** Lays the changes over whatever the record is by then. */
  updateCheckout(changes: Partial<Checkout>): void
}

export function useCheckoutFlow<Checkout>(initial: Checkout) {
  const [checkout, setCheckout] = useState(initial)
  return useMemo<CheckoutFlow<Checkout>>(
    () => ({ checkout, updateCheckout: (changes) => setCheckout((old) => ({ ...old, ...changes })) }),
    [checkout],
  )
}
