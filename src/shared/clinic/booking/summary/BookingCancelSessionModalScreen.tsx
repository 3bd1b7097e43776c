/*
 * Tells the member what cancelling a booked session would mean and cancels it once they confirm.
 * useTerms puts the session, the refund answer, the policy and the pricing together into one
 * message, and the cancel button is offered only while that message exists; otherwise there is a
 * loader or a retry. A press runs cancel through the send guard: the refund answer is asked again,
 * and only if it is unchanged is the session cancelled, its notes forgotten and the sheet closed.
 */
import { useState } from 'react'
import {
  useCancelSessionWithPolicyMutation,
  useGetCancellationPolicyQuery,
  useSessionCanBeRefundedQuery,
  useSessionPricingQuery,
} from '@/api-sdk/clinic/booking'
import { BottomSheet, Box, Button, Loader, showToast, Text } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type ClinicScreen } from '../../typed'
import { forgetAppointment } from '../sessions/appointmentNotes'
import { sessionNotes } from '../sessions/sessionNotes'
import { useForgetSpentPayment } from './openPayments'
import { useSession } from './useSession'

/** What cancelling would mean, once all of it is known. */
function useTerms(sessionId: string) {
  const t = useT()
  const { session: listed, query: sessions } = useSession(sessionId)
  // The list drops the session as soon as it is cancelled.
  const [session, setSession] = useState(listed)
  // Setting state while rendering makes React render again at once with the session filled in. It
  // happens a single time, because a kept session is not replaced, even when the list later drops
  // it.
  if (listed && !session) setSession(listed)
  const refund = useSessionCanBeRefundedQuery({ sessionId: session?.id })
  const policy = useGetCancellationPolicyQuery({ sessionType: session?.sessionType })
  const pricing = useSessionPricingQuery(session?.sessionType)
  // A kind without a price uses up no included session either, so it has no deadline.
  const isFreeOfCharge = !session?.stripeIntentId && Boolean(pricing.data) && !pricing.data?.amount

  // Undefined means that the terms aren't known, and the screen then withholds the cancel button.
  // That also covers a session which isn't refundable but whose policy hasn't arrived, since the
  // limit in hours is part of that text.
  function describe() {
    // What was true yesterday may be too late by now.
    if (!session || refund.data === undefined || refund.isError || pricing.isLoading) return undefined
    const kind = session.stripeIntentId ? 'paidSession' : 'freeSession'
    // Without a payment and with a price of 0, the refundable text is chosen even if the refund
    // answer is false.
    if (refund.data || isFreeOfCharge)
      return t(`medicalChat:mobileClinicBooking.cancelSession.${kind}.refundable`)
    const tags = { emphasis: <Text weight="medium" /> }
    return (
      policy.data &&
      t.rich(`medicalChat:mobileClinicBooking.cancelSession.${kind}.notRefundable`, tags, {
        limit: policy.data.limitInHours,
      })
    )
  }

  // Until the session is found only the list can help; afterwards the three queries about it
  // matter. Loading and retrying both go by this choice.
  const asked = session ? [refund, policy, pricing] : [sessions]
  return {
    session,
    message: describe(),
    /** Asked at the press, since the sheet may have been open for long. New terms then show before anything happens. */
    haveChanged: async () =>
      !isFreeOfCharge && (await refund.refetch({ throwOnError: true })).data !== refund.data,
    isLoading: asked.some(({ isFetching }) => isFetching),
    // Nobody waits for these promises, as the outcome comes back through the state of the queries.
    retry: () => asked.forEach((query) => void query.refetch()),
  }
}

export default function BookingCancelSessionModalScreen({
  route,
}: ClinicScreen<'BookingCancelSessionModal'>) {
  const { sessionId } = route.params
  const t = useT()
  const { trackEvent } = useTracking()
  const close = useCloseScreen()
  const closeWithSession = useCloseScreen('UpcomingSession')
  const { session, message, haveChanged, isLoading, retry } = useTerms(sessionId)
  const forgetSpentPayment = useForgetSpentPayment()
  const cancellation = useCancelSessionWithPolicyMutation()
  const { guard, isSending } = useSendGuard()

  async function cancel() {
    trackEvent({ name: 'button_clicked', properties: { name: 'therapy_cancel_session' } })
    try {
      // A failed check throws into the catch below, so nothing is cancelled on an old answer. If
      // the answer has changed, this press ends here and the next one is made under the new text.
      if (await haveChanged()) return
      forgetSpentPayment(session?.stripeIntentId)
      await cancellation.mutateAsync(sessionId)
    } catch (error) {
      // Returning here leaves the sheet open for another try and the session's notes in place.
      return tellFailure(error, t('medicalChat:mobileClinicBooking.cancelSession.toastError'))
    }
    forgetAppointment(sessionNotes, sessionId)
    showToast({ message: t('medicalChat:mobileClinicBooking.cancelSession.toastSuccess') })
    closeWithSession()
  }

  function goBack() {
    // While a cancellation is under way the sheet stays, and the event is tracked only if close
    // reports success.
    if (!isSending && close())
      trackEvent({ name: 'button_clicked', properties: { name: 'therapy_close_cancel_modal' } })
  }

  // The full loader is for the first load. A refetch at the press keeps the text on screen and
  // shows as progress on the button.
  if (!message && isLoading)
    return (
      <BottomSheet.View onClose={goBack}>
        <Box sx={{ alignItems: 'center', paddingBottom: '$px48' }}>
          <Loader />
        </Box>
      </BottomSheet.View>
    )

  return (
    <BottomSheet.View
      title={t('medicalChat:mobileClinicBooking.cancelSession.title')}
      message={message ?? t('medicalChat:mobileClinicBooking.cancelSession.refundUnknown')}
      onClose={goBack}
    >
      <BottomSheet.Actions>
        {message ? (
          <Button size="lg" variant="danger" progress={isSending || isLoading} onPress={() => guard(cancel)}>
            {t('medicalChat:mobileClinicBooking.cancelSession.cancel')}
          </Button>
        ) : (
          <Button size="lg" onPress={retry}>
            {t('medicalChat:mobileClinicBooking.summary.retry')}
          </Button>
        )}
        <Button size="lg" variant="secondary" onPress={goBack}>
          {t('medicalChat:mobileClinicBooking.cancelSession.goBack')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
