import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import type { Session } from '@/shared/clinic/booking/sessions/Session'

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
