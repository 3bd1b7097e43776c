import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { useCurrentUserId } from '@/api-sdk/core'
import { useGetUserBookingsQuery } from '@/api-sdk/es/bookings'
import { useStoredObject } from '@/foundation/stored'
import { useLanguage } from '@/foundation/texts'
import { useHasNoted } from '@/shared/clinic/booking/sessions/appointmentNotes'
import { sessionNotes } from '@/shared/clinic/booking/sessions/sessionNotes'
import { openPaymentsOf, type OpenPayments } from '@/shared/clinic/booking/summary/openPayments'
import { mayHoldSome, useKept } from './keptTabs'
import { useIsUnsent } from './Unsent'

/** Under which the phone notes the visits that it has shown. */
export const VISIT_NOTES = 'SHOWN_VISITS'

/**
 * Visits and video sessions outlast the cover too: whoever has one must find it, if only to cancel it. So do a payment
 * that has bought no session, a request for an authorisation that has yet to leave the phone, and the news that the last
 * one was cancelled. Nothing is asked unless `enabled`.
 */
export function useHasAppointments(enabled = true) {
  const asked = { locale: useLanguage(), futureOnly: true, includeUnconfirmed: true }
  const answers = [useGetUserBookingsQuery({ enabled }), useGetUserSessionsQuery(asked, { enabled })]
  const [payments = {}] = useStoredObject<OpenPayments>(openPaymentsOf(useCurrentUserId()))
  const mayHavePaid = Object.keys(payments).length > 0
  const mayHaveNews = [useHasNoted(VISIT_NOTES), useHasNoted(sessionNotes.key)].includes(true)
  return useKept(useIsUnsent('authorisation') || mayHavePaid || mayHaveNews || answers.some(mayHoldSome))
}
