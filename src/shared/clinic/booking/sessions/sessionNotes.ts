import type { TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { sessionShape, useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { createDate } from '@/foundation/dates'
import { useStoredObject } from '@/foundation/stored'
import { useLanguage } from '@/foundation/texts'
import { useChangedAppointments, type AppointmentKind } from './appointmentNotes'

/** The list that is noted: also with the invitations. */
export const UPCOMING = { futureOnly: true, includeUnconfirmed: true }

export const sessionNotes: AppointmentKind<TherapistBookingSession> = {
  key: 'SHOWN_SESSIONS',
  shape: sessionShape,
  idOf: ({ id }) => id,
  startOf: ({ startsAt }) => createDate(startsAt).getTime(),
}

/** For the badge of the tab that tells it. Only whoever has something booked asks the server. */
export function useHasSessionNews({ enabled }: { enabled: boolean }) {
  const [notes] = useStoredObject<{ noted?: unknown[] }>(sessionNotes.key)
  const hasNoted = Boolean(notes?.noted?.length)
  const query = useGetUserSessionsQuery(
    { ...UPCOMING, locale: useLanguage() },
    { enabled: enabled && hasNoted },
  )
  // No page draws a session without its professional.
  return useChangedAppointments(sessionNotes, query).some(({ item }) => item.expert)
}
