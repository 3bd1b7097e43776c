import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { useGetUserBookingsQuery } from '@/api-sdk/es/bookings'
import { useLanguage } from '@/foundation/texts'
import { useEnrollmentTypes } from './enrollments'
import { mayHoldSome, useKept } from './keptTabs'
import { useIsUnsent } from './Unsent'

/**
 * Visits and video sessions outlast the cover too: whoever has one must find it, if only to cancel it. So does a request
 * for an authorisation that has yet to leave the phone.
 */
export function useHasAppointments() {
  const enabled = !useEnrollmentTypes().includes('kivo_tirvela')
  const asked = { locale: useLanguage(), futureOnly: true, includeUnconfirmed: true }
  const answers = [useGetUserBookingsQuery({ enabled }), useGetUserSessionsQuery(asked, { enabled })]
  return useKept(useIsUnsent('authorisation') || answers.some(mayHoldSome))
}
