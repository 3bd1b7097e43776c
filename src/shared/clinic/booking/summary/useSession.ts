import { useGetUserSessionsQuery } from '@/api-sdk/clinic/booking'
import { useMedicalAdminWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../typed'
import { withTitle } from '../labels'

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
