import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import type { PrescriptionContent, PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import type { Delivery } from '../../optics/delivery/CheckoutDeliveryForm'

/** What the member has told so far. It lives as long as the flow is open. */
export interface LensCheckout extends Delivery {
  /** The paper among the member's documents. */
  prescriptionId?: number
  /** The paper that the member goes on with, whatever the opticians take it for. */
  confirmedId?: number
  prescriptionContent?: PrescriptionContent
  /** Of the last check. */
  prescriptionProblems: readonly PrescriptionProblem[]
}

interface Flow {
  checkout: LensCheckout
  /** Lays the changes over whatever the record is by then. */
  updateCheckout(changes: Partial<LensCheckout>): void
}

const Context = createContext<Flow | null>(null)

export function LensCheckoutProvider({ children }: { children: ReactNode }) {
  const [checkout, setCheckout] = useState<LensCheckout>({ prescriptionProblems: [] })
  const flow = useMemo<Flow>(
    () => ({ checkout, updateCheckout: (changes) => setCheckout((old) => ({ ...old, ...changes })) }),
    [checkout],
  )
  return <Context value={flow}>{children}</Context>
}

export function useLensCheckout() {
  const flow = use(Context)
  if (!flow) throw new Error('useLensCheckout() should only be used inside <LensCheckoutProvider>')
  return flow
}
