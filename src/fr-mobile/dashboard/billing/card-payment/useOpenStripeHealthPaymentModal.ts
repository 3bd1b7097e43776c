import { useRef, useState } from 'react'
import { useApiSdk, type Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { PaymentStatus } from '@/api-sdk/fr/enums/payments'
import {
  useCreateContractPaymentIntentMutation,
  useStripePublicKeyQuery,
} from '@/api-sdk/fr/individual/contractPayments'
import { openStripePaymentSheet } from '@/shared/common-mobile/payments/paymentSheet'
import { useFrNavigation } from '../../../typed'
import { sheetOptions } from './sheetOptions'

/** Pays on a contract by card. It refreshes nothing: after `onSuccess` the caller asks for what the payment changed. */
export function useOpenStripeHealthPaymentModal() {
  const sdk = useApiSdk()
  const navigation = useFrNavigation()
  const createIntent = useCreateContractPaymentIntentMutation({ gcTime: 0 })
  const [loading, setLoading] = useState(false)
  const [isError, setIsError] = useState(false)
  const isRunning = useRef(false)

  async function pay(payment: Parameters<typeof createIntent.mutateAsync>[0]) {
    // The contract may be only a moment old, so its key can't come from a provider above.
    const key = await useStripePublicKeyQuery.fetch(sdk, payment.contractType, payment.contractId)
    if (!key.stripePublicApiKey) return 'failed'
    const intent = await createIntent.mutateAsync(payment)
    if (intent.status === PaymentStatus.Succeeded) return 'completed'
    // Whoever has left the page would be asked to pay on another one, perhaps above a second sheet.
    if (!navigation.isFocused()) return 'closed'
    return openStripePaymentSheet(intent, {
      ...sheetOptions(key.stripePublicApiKey),
      onPresent: () => setLoading(false),
    })
  }

  /** `amount` is in cents. It never rejects: it resolves to the error of a request that failed, if any. */
  async function openPaymentSheet(
    contractId: Id | null | undefined,
    contractType: ContractType | null | undefined,
    amount: number,
    onSuccess: () => void,
    setupFutureUsage?: 'off_session',
    force?: boolean,
  ): Promise<unknown> {
    if (!contractId || !contractType || isRunning.current) return undefined
    isRunning.current = true
    setLoading(true)
    setIsError(false)
    const { outcome, error } = await pay({ contractId, contractType, amount, setupFutureUsage, force }).then(
      (result) => ({ outcome: result, error: undefined }),
      (failure: unknown) => ({ outcome: 'failed', error: failure }),
    )
    isRunning.current = false
    setLoading(false)
    setIsError(outcome === 'failed')
    if (outcome === 'completed') onSuccess()
    return error
  }

  return { loading, isError, openPaymentSheet }
}
