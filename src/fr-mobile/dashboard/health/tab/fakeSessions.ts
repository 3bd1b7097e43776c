import type { Session } from '@/shared/clinic/booking/sessions/Session'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

interface Wanted {
  firstName: string
  withTodayInvitation: boolean
  withTodayAppointment: boolean
  withFutureAppointment: boolean
}

/** For those who test the app with an account that has no session. */
export function generateFakeSessions(wanted: Wanted): Session[] {
  const now = Date.now()
  const inTwoDays = new Date(now)
  inTwoDays.setDate(inTwoDays.getDate() + 2)

  const session = (id: string, start: number, fullName: string, more?: Partial<Session>): Session => ({
    id,
    sessionType: 'therapy',
    startsAt: new Date(start),
    endsAt: new Date(start + 45 * MINUTE),
    confirmedAt: new Date(now).toISOString(),
    expert: { id: '42', therapistBookingTherapistId: '42', fullName, professions: ['Psychologue'] },
    bookedForUser: { appUserId: '...', firstName: wanted.firstName, lastName: '...' },
    opentokSessionId: '42',
    stripeIntentId: '42',
    nPastNormalSessionsWithExpert: 0,
    ...more,
  })

  const invitation = { confirmedAt: null, validationLimitAt: new Date(now + 24 * HOUR).toISOString() }
  return [
    ...(wanted.withTodayInvitation
      ? [session('fake-1', inTwoDays.getTime(), 'Alex Martin', invitation)]
      : []),
    ...(wanted.withTodayAppointment ? [session('fake-2', now + 2 * HOUR, 'Sacha Bernard')] : []),
    ...(wanted.withFutureAppointment ? [session('fake-3', now + 300_000_000, 'Sacha Bernard')] : []),
  ]
}
