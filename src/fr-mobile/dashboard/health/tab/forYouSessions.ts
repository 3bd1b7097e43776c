import { useMemo } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import type { Session } from '@/shared/clinic/booking/sessions/Session'
import { useUpcomingSessions } from '@/shared/clinic/booking/sessions/useSessions'
import { generateFakeSessions } from './fakeSessions'

/** With `fakeSessions`, a member without any gets one of each kind. */
export function useGetForYouSessions({ fakeSessions = false } = {}) {
  const { query, sessions } = useUpcomingSessions()
  const { firstName } = useCurrentUser()
  const isFake = fakeSessions && !query.data?.length
  const shown = useMemo(() => {
    return isFake ? generateFakeSessions(firstName ?? '') : sessions
  }, [isFake, sessions, firstName])
  return { query, sessions: shown }
}

export function groupSessions(sessions: Session[], today: string) {
  // One that began before midnight and is still running counts too.
  const isDueToday = ({ startsAt }: Session) => getNumberOfDaysBetweenDates(startsAt, today) >= 0
  const confirmed = sessions.filter(({ confirmedAt }) => confirmedAt)
  return {
    today: confirmed.filter(isDueToday),
    invitations: sessions.filter(({ confirmedAt }) => !confirmedAt),
    later: confirmed.filter((session) => !isDueToday(session)),
  }
}

export type SessionGroups = ReturnType<typeof groupSessions>
