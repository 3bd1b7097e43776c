import { useCreateStripeIntentMutation } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { useIsMounted } from '@/foundation/hooks'
import { useStoredObject } from '@/foundation/stored'
import { openStripePaymentSheet } from '@/shared/common-mobile/payments/paymentSheet'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useMobileClinicBookingStripeConfig } from '../useMobileClinicBookingStripeConfig'
import { STRIPE_3DS_CALLBACK_ROUTE } from './callbackRoute'
import { saveReturnState, type Screens } from './returnState'

/** A payment that has bought no session yet. Unless `isPaid`, only the server knows whether it was made. */
interface OpenPayment {
  id: string
  isPaid?: boolean
}

export interface PayingScreen {
  /** Puts the payment into the summary's own parameters, or takes it out. */
  setIntentId(stripeIntentId: string | undefined): void
  getRootState(): Screens
}

/**
 * The card payment of one kind and length of session. It is stored from before the sheet opens until it has bought
 * a session, so that it outlasts a failed booking, the choice of another slot and the end of the app.
 */
export function useSessionPayment(
  purchase: { sessionType: TherapistBookingSessionType; sessionDuration: number },
  screen: PayingScreen,
) {
  const { urlScheme } = useClinicConfigurationContext()
  const { STRIPE_PUBLISHABLE_KEY, MERCHANT_IDENTIFIER } = useMobileClinicBookingStripeConfig()
  const createIntent = useCreateStripeIntentMutation({ gcTime: 0 })
  const isMounted = useIsMounted()
  const [open, setOpen] = useStoredObject<OpenPayment>(
    `clinic-booking-open-payment[${purchase.sessionType},${purchase.sessionDuration}]`,
  )

  async function pay() {
    const intent = await createIntent.mutateAsync(purchase)
    setOpen({ id: intent.id })
    screen.setIntentId(intent.id)
    await saveReturnState(intent.id, screen.getRootState())

    const outcome = await openStripePaymentSheet(intent, {
      account: { publishableKey: STRIPE_PUBLISHABLE_KEY, merchantIdentifier: MERCHANT_IDENTIFIER, urlScheme },
      returnURL: urlScheme + STRIPE_3DS_CALLBACK_ROUTE,
    })
    // A failure stays open: the money may have left, and only the answer got lost.
    if (outcome === 'closed') setOpen(undefined)
    if (outcome === 'completed' && isMounted.current) setOpen({ id: intent.id, isPaid: true })
    if (outcome !== 'completed') screen.setIntentId(undefined)
    return { outcome, id: intent.id }
  }

  return { open, setOpen, pay }
}
