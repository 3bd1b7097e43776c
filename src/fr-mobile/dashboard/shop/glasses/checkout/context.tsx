import type { ReactNode } from 'react'
import type { Id } from '@/api-sdk/core'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import type { EyewearBeneficiaryEligibility } from '@/api-sdk/fr/glassesOrders'
import { neededContext } from '@/foundation/neededContext'
import type { LocalFile } from '@/platform/files'
import { useCheckoutFlow, type CheckoutFlow, type OpticsCheckout } from '../../optics/checkoutFlow'
import type { afterProof } from './steps'

interface GlassesCheckout extends OpticsCheckout {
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
  /** In millimetres. Only a child's is asked for. */
  pupillaryDistance?: number
}

const [Context, useGlassesCheckout] = neededContext<CheckoutFlow<GlassesCheckout>>(
  'Eyewear context has not been set',
)
export { useGlassesCheckout }

interface Props extends Pick<GlassesCheckout, 'frame' | 'forKid' | 'grownUpIds' | 'start' | 'beneficiary'> {
  children: ReactNode
}

export function GlassesCheckoutProvider({ children, ...known }: Props) {
  const flow = useCheckoutFlow<GlassesCheckout>({
    blueFilterSelected: false,
    clipOnSelected: false,
    prescriptionProblems: [],
    ...known,
  })
  return <Context value={flow}>{children}</Context>
}
