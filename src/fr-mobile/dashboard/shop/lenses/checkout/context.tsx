import type { ReactNode } from 'react'
import { neededContext } from '@/foundation/neededContext'
import { useCheckoutFlow, type CheckoutFlow } from '../../optics/checkoutFlow'

const [Context, useLensCheckout] = neededContext<CheckoutFlow>(
  'useLensCheckout() should only be used inside <LensCheckoutProvider>',
)
export { useLensCheckout }

export const LensCheckoutProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useCheckoutFlow({ prescriptionProblems: [] })}>{children}</Context>
)
