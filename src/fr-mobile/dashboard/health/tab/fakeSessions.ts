import type { Session } from '@/shared/clinic/booking/sessions/Session'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

/** An invitation, an appointment today and a later one, for those who test the app with an account that has none. */
export function generateFakeSessions(firstName: string): Session[] {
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
    bookedForUser: { appUserId: '...', firstName, lastName: '...' },
    opentokSessionId: '42',
    stripeIntentId: '42',
    nPastNormalSessionsWithExpert: 0,
    ...more,
  })

  const invitation = { confirmedAt: null, validationLimitAt: new Date(now + 24 * HOUR).toISOString() }
  return [
    session('fake-1', inTwoDays.getTime(), 'Alex Martin', invitation),
    session('fake-2', now + 2 * HOUR, 'Sacha Bernard'),
    session('fake-3', now + 300_000_000, 'Sacha Bernard'),
  ]
}
