import { useGetUserSessionsQuery } from '@/api-sdk/clinic/booking'
import { useMedicalAdminWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { datetimeFromString } from '@/foundation/dates'
import { useLanguage } from '@/foundation/texts'
import { isSameTime } from '../../dates'
import { useT } from '../../typed'
import { withTitle } from '../labels'
import type { BookingRoutes } from '../routes'

/** One of the member's sessions or invitations. Without an id, nothing is asked until `query.refetch()`. */
export function useSession(sessionId: string | undefined) {
  const query = useGetUserSessionsQuery(
    { locale: useLanguage(), futureOnly: true, includeUnconfirmed: true },
    { enabled: sessionId !== undefined, refetchOnMount: 'always' },
  )
  return { query, session: query.data?.find(({ id }) => id === sessionId) }
}

/** Whoever invites may take no other bookings, so a session's own record names them. */
export function useExpert({ medicalAdminId, sessionId }: { medicalAdminId: string; sessionId?: string }) {
  const { session, query } = useSession(sessionId)
  const t = useT()
  const bookable = useMedicalAdminWithBookingQuery(
    { medicalAdminId, locale: useLanguage() },
    { enabled: !sessionId },
  )
  const expert = session?.expert ?? bookable.data
  return { expert: expert && withTitle(expert, t), session, query: sessionId ? query : bookable }
}

const isoOf = (time: string) => datetimeFromString(time).toISOString()

/** What is about to be booked. An invitation may have been moved since the list that led here, so its own record counts. */
export function useOffer(params: BookingRoutes['BookingSummary']) {
  const { session, ...found } = useExpert(params)
  if (!session) return { ...found, session, offer: params, hasMoved: false }
  const availability = { startDate: isoOf(session.startsAt), endDate: isoOf(session.endsAt) }
  return {
    ...found,
    session,
    offer: { ...params, availability },
    hasMoved: !isSameTime(session.startsAt, params.availability.startDate),
  }
}
