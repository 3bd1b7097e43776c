import type { TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { sessionShape } from '@/api-sdk/clinic/bookingSessions'
import type { QueryResult } from '@/api-sdk/core'
import { createDate } from '@/foundation/dates'
import { useT } from '../../typed'
import { forgetAppointment, useChangedAppointments, type AppointmentKind } from './appointmentNotes'
import { ChangeNotice } from './ChangeNotice'
import { toSession } from './Session'
import { SessionContact } from './SessionContact'

export const sessionNotes: AppointmentKind<TherapistBookingSession> = {
  key: 'SHOWN_SESSIONS',
  shape: sessionShape,
  idOf: ({ id }) => id,
  startOf: ({ startsAt }) => createDate(startsAt).getTime(),
}

/** The sessions and invitations that the professional or the clinic has cancelled or moved. */
export function ChangedSessions({ query }: { query: QueryResult<TherapistBookingSession[]> }) {
  const t = useT()
  return useChangedAppointments(sessionNotes, query).map(({ item, isGone }) => {
    const session = toSession(item, t)
    if (!session) return null
    const { id, startsAt, confirmedAt, stripeIntentId, expert } = session
    const change = !isGone ? 'moved' : confirmedAt ? 'gone' : 'invitationGone'
    return (
      <ChangeNotice
        key={id}
        start={startsAt}
        message={t(`medicalChat:mobileClinicBooking.sessions.${change}`, { expertFullName: expert.fullName })}
        onRead={() => forgetAppointment(sessionNotes, id)}
      >
        {isGone && <SessionContact about={stripeIntentId ? 'payment' : 'contact'} />}
      </ChangeNotice>
    )
  })
}
