import type { ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useStripeClaimsPublicKeyQuery } from '@/api-sdk/fr/individual/overpayments'
import { CardPaymentGate } from '../card-payment/CardPaymentGate'

/** The key is the signed-in member's, whoever of the household the payment is for. */
export function OverpaymentStripeProvider({ children }: { children: ReactNode }) {
  const keyQuery = useStripeClaimsPublicKeyQuery(useCurrentUserId())
  return <CardPaymentGate keyQuery={keyQuery}>{children}</CardPaymentGate>
}
