import { isToday } from '@/foundation/dates'
import type { Session } from '@/shared/clinic/booking/sessions/Session'

/** A session that began before midnight and is still running counts as today's. */
const isDueToday = ({ startsAt }: Session) => isToday(startsAt) || startsAt.getTime() < Date.now()

export function groupSessions(sessions: Session[]) {
  const confirmed = sessions.filter(({ confirmedAt }) => confirmedAt)
  return {
    today: confirmed.filter(isDueToday),
    invitations: sessions.filter(({ confirmedAt }) => !confirmedAt),
    later: confirmed.filter((session) => !isDueToday(session)),
  }
}

export type SessionGroups = ReturnType<typeof groupSessions>
