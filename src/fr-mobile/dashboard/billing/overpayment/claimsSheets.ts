import { useCurrentUserId, type Id } from '@/api-sdk/core'
import {
  useCreateOverpaymentIntentMutation,
  useCreateOverpaymentSetupIntentMutation,
  useStripeClaimsPublicKeyQuery,
} from '@/api-sdk/fr/individual/overpayments'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import {
  openStripePaymentSheet,
  openStripeSetupPaymentSheet,
  type SheetOutcome,
} from '@/shared/common-mobile/payments/paymentSheet'
import { sheetOptions } from '../card-payment/sheetOptions'

/** One sheet at a time, each with the key of the claims account. A failure shows until the next try. */
function useClaimsSheet<Intent>(
  openSheet: (intent: Intent, options: ReturnType<typeof sheetOptions>) => Promise<SheetOutcome>,
) {
  const key = useStripeClaimsPublicKeyQuery(useCurrentUserId()).data?.stripePublicApiKey
  const { guard, isSending, failure } = useSendGuard()

  const run = (userId: Id, createIntent: () => Promise<Intent>, onSuccess: () => void) =>
    guard(async () => {
      if (!key) throw new Error('Card payment is unavailable')
      const intent = await createIntent().catch((error: unknown) => {
        Logger.warn(`Failed creating overpayment intent for user ${userId}`)
        throw error
      })
      const outcome = await openSheet(intent, sheetOptions(key))
      if (outcome === 'failed') throw new Error('The payment sheet failed')
      if (outcome === 'completed') onSuccess()
    })

  return { run, loading: isSending, isError: failure !== undefined }
}

export function useOpenStripeSaveCardModal() {
  const { mutateAsync } = useCreateOverpaymentSetupIntentMutation({ gcTime: 0 })
  const { run, ...state } = useClaimsSheet(openStripeSetupPaymentSheet)
  return {
    ...state,
    openPaymentSheet: (userId: Id, onSuccess: () => void) =>
      run(userId, () => mutateAsync({ userId }), onSuccess),
  }
}

export function useOpenStripeOverpaymentModal() {
  const { mutateAsync } = useCreateOverpaymentIntentMutation({ gcTime: 0 })
  const { run, ...state } = useClaimsSheet(openStripePaymentSheet)
  return {
    ...state,
    openPaymentSheet: (userId: Id, amount: number, onSuccess: () => void) =>
      run(userId, () => mutateAsync({ userId, amount }), onSuccess),
  }
}
