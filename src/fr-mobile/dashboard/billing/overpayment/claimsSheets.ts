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
import { useFrNavigation } from '../../../typed'
import { sheetOptions } from '../card-payment/sheetOptions'

/** Each debt has a button of its own, but the kit holds one sheet: a second would change what the first pays. */
let isSheetOpen = false

/** One sheet at a time, each with the key of the claims account. A failure shows until the next try. */
function useClaimsSheet<Intent>(
  openSheet: (intent: Intent, options: ReturnType<typeof sheetOptions>) => Promise<SheetOutcome>,
) {
  const key = useStripeClaimsPublicKeyQuery(useCurrentUserId()).data?.stripePublicApiKey
  const navigation = useFrNavigation()
  const { guard, isSending, failure } = useSendGuard()

  const run = (userId: Id, createIntent: () => Promise<Intent>, onSuccess: () => void) =>
    guard(async () => {
      if (!key) throw new Error('Card payment is unavailable')
      const intent = await createIntent().catch((error: unknown) => {
        Logger.warn(`Failed creating overpayment intent for user ${userId}`)
        throw error
      })
      if (isSheetOpen || !navigation.isFocused()) return
      isSheetOpen = true
      const outcome = await openSheet(intent, sheetOptions(key)).finally(() => (isSheetOpen = false))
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
