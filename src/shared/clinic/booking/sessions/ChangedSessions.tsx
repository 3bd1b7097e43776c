import type { TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import type { QueryResult } from '@/api-sdk/core'
import { useT } from '../../typed'
import { forgetAppointment, useChangedAppointments } from './appointmentNotes'
import { ChangeNotice } from './ChangeNotice'
import { toSession } from './Session'
import { SessionContact } from './SessionContact'
import { sessionNotes } from './sessionNotes'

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
