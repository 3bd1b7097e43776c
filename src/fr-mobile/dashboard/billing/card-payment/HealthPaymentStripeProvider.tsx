import type { ReactNode } from 'react'
import type { Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useStripePublicKeyQuery } from '@/api-sdk/fr/individual/contractPayments'
import { CardPaymentGate } from './CardPaymentGate'

interface Props {
  contractType: ContractType
  /** Without it the children show: their payment will create the contract first. */
  contractId: Id | null | undefined
  children: ReactNode
}

/** Shows a way to pay by card only once the contract is known to take cards. */
export function HealthPaymentStripeProvider({ contractType, contractId, children }: Props) {
  const keyQuery = useStripePublicKeyQuery(contractType, contractId)
  return contractId ? <CardPaymentGate keyQuery={keyQuery}>{children}</CardPaymentGate> : children
}
