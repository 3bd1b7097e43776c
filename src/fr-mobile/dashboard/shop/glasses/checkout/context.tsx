import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import type { Id } from '@/api-sdk/core'
import type { PrescriptionContent, PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import type { EyewearBeneficiaryEligibility } from '@/api-sdk/fr/glassesOrders'
import type { LocalFile } from '@/platform/files'
import type { Delivery } from '../../optics/delivery/CheckoutDeliveryForm'
import type { afterProof } from './steps'

/** What the member has told so far. It lives as long as the flow is open. */
interface GlassesCheckout extends Delivery {
  frame: EyewearFrame
  /** Chosen for a child: its options follow the frame, but who may wear it follows this. */
  forKid: boolean
  grownUpIds: readonly Id[]
  /** Where the order begins, or goes on once a proof is sent. */
  start: ReturnType<typeof afterProof>
  /** Of a cover that goes on after a job: chosen, and not sent yet. */
  justification?: LocalFile
  /** Who will wear them. */
  beneficiary?: EyewearBeneficiaryEligibility
  blueFilterSelected: boolean
  clipOnSelected: boolean
  /** The paper among the family's documents. */
  prescriptionId?: number
  /** The paper that the member goes on with, whatever the opticians take it for. */
  confirmedId?: number
  prescriptionContent?: PrescriptionContent
  /** Of the last check. */
  prescriptionProblems: readonly PrescriptionProblem[]
  /** In millimetres. Only a child's is asked for. */
  pupillaryDistance?: number
}

interface Flow {
  checkout: GlassesCheckout
  /** Lays the changes over whatever the record is by then. */
  updateCheckout(changes: Partial<GlassesCheckout>): void
}

const Context = createContext<Flow | null>(null)

interface Props extends Pick<GlassesCheckout, 'frame' | 'forKid' | 'grownUpIds' | 'start' | 'beneficiary'> {
  children: ReactNode
}

export function GlassesCheckoutProvider({ children, ...known }: Props) {
  const [checkout, setCheckout] = useState<GlassesCheckout>({
    blueFilterSelected: false,
    clipOnSelected: false,
    prescriptionProblems: [],
    ...known,
  })
  const flow = useMemo<Flow>(
    () => ({ checkout, updateCheckout: (changes) => setCheckout((old) => ({ ...old, ...changes })) }),
    [checkout],
  )
  return <Context value={flow}>{children}</Context>
}

export function useGlassesCheckout() {
  const flow = use(Context)
  if (!flow) throw new Error('Eyewear context has not been set')
  return flow
}
