import { useEffect, useEffectEvent, useState } from 'react'
import {
  useContactLensOrdersQuery,
  useContactLensPaymentStatusQuery,
  useCreateStripeIntentMutation,
  type ContactLensOrder,
} from '@/api-sdk/fr/contactLensOrders'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Logger } from '@/foundation/logger'
import { fullNameOf } from '@/foundation/strings'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'
import { usePolling } from '@/foundation/usePolling'
import type { SheetOutcome } from '@/shared/common-mobile/payments/paymentSheet'
import { useCardPayment } from '@/shared/common-mobile/payments/useCardPayment'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrConfig } from '../../../../config'
import { useFrNavigation } from '../../../../typed'
import { sheetOptions } from '../../../billing/card-payment/sheetOptions'
import { paymentOf } from '../../../../shopping/lenses/paymentOf'
import { standingOf } from '../../../../shopping/optics/statusInfo'

/** Under this name the memory of unconfirmed things holds the id of the payment that was begun for an order. */
const INTENT = 'lens-order-intent'

/** What analytics calls the ends of a payment. One that nobody knows yet isn't told. */
const ends: { [Outcome in SheetOutcome]?: string } = {
  completed: 'succeeded',
  closed: 'cancelled',
  failed: 'failed',
}

interface Options {
  order: ContactLensOrder
  /** The member has just ordered, and goes on to the payment without a press. */
  paysNow?: boolean
  /** The insurer has the money. It may come without a press, once a payment from before a restart is confirmed. */
  onPaid(): void
}

/**
 * The one way to pay for an order of lenses. Call it where it stays once the order is paid: the insurer's word may
 * come by the list of orders first. Show `PaymentNotice` beside the button, and say so when the word `isLate`.
 */
export function useLensPayment({ order, paysNow, onPaid }: Options) {
  const { id: orderId, outOfPocket: amount } = order
  const isUnpaid = order.status === 'unpaid'
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const options = sheetOptions(useFrConfig().EYEWEAR_STRIPE_PUBLISHABLE_KEY)
  const user = useCurrentUser()
  const orders = useContactLensOrdersQuery()
  const createIntent = useCreateStripeIntentMutation({ gcTime: 0 })
  const [hasPaid, setHasPaid] = useState(false)
  const payment = useCardPayment(
    { purpose: paymentOf(orderId), owed: isUnpaid ? amount : 0 },
    // An order that went on long ago gets no thanks, though its payment's end is learned only now.
    () => setHasPaid(isUnpaid),
    () => navigation.isFocused(),
  )
  const { isAwaited, outcome } = payment

  const intentId = useUnconfirmed(INTENT, orderId)
  const report = useEffectEvent(() => {
    const status = outcome && ends[outcome]
    if (status) trackEvent({ name: 'stripe_checkout', properties: { status } })
    if (outcome === 'failed') Logger.error('Failed to process Stripe payment', { stripeIntentId: intentId })
  })
  useEffect(() => report(), [outcome])

  const confirmation = useContactLensPaymentStatusQuery(intentId, { enabled: isAwaited })
  const isConfirmed = !isUnpaid || confirmation.data?.valid === true
  const { hasGivenUp } = usePolling(confirmation, {
    interval: 1000,
    tries: 30,
    enabled: isAwaited && !isConfirmed,
  })
  const finish = useEffectEvent(async () => {
    const { data } = await orders.refetch()
    const latest = data?.find(({ id }) => id === orderId)
    const isCanceled = latest && standingOf(latest.status).title === 'canceled'
    if (hasPaid && !isCanceled && navigation.isFocused()) onPaid()
  })
  const isOver = (hasPaid || isAwaited) && isConfirmed
  useEffect(() => {
    if (isOver) void finish()
  }, [isOver])

  async function pay() {
    trackEvent({ name: 'stripe_checkout', properties: { status: 'started' } })
    await payment.pay({
      ...options,
      amount,
      async createIntent() {
        const intent = await createIntent.mutateAsync({
          orderId,
          amount,
          userFullName: fullNameOf(user),
          userEmail: user.email ?? user.proEmail ?? '',
        })
        unconfirmed.note(INTENT, orderId, intent.id)
        return intent
      },
    })
    // It may have been cancelled on another phone.
    void orders.refetch()
  }
  const payNow = useEffectEvent(() => {
    if (paysNow && isUnpaid) void pay()
  })
  useEffect(() => payNow(), [])

  return {
    pay,
    /** The money is on its way, or has arrived: the order can be neither paid nor cancelled. */
    isBusy: payment.isBusy || isAwaited,
    /** It is paid, and the insurer hasn't said so yet. */
    isAwaited,
    /** The insurer takes its time to say so. */
    isLate: hasGivenUp,
    notice: payment.notice,
  }
}
