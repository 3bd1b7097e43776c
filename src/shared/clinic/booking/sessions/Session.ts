import type { SessionExpert, TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { createDate } from '@/foundation/dates'
import type { ClinicT } from '../../typed'
import { withTitle } from '../labels'
import type { BookingStep } from '../routes'

/** A session as it is shown: with its professional, and with dates for its start and its end. */
export interface Session extends Omit<TherapistBookingSession, 'startsAt' | 'endsAt' | 'expert'> {
  startsAt: Date
  endsAt: Date
  expert: SessionExpert & { fullName: string }
}

/** A screen answers it with `navigation.navigate(...step)`. */
export type OpenSession = (
  step: BookingStep<'UpcomingSession' | 'BookingSummary' | 'ClinicMobileVideoSessionContainer'>,
) => void

/** Nothing for a session without a professional. */
export function toSession(
  { expert, startsAt, endsAt, ...rest }: TherapistBookingSession,
  t: ClinicT,
): Session | undefined {
  if (!expert) return undefined
  return {
    ...rest,
    startsAt: createDate(startsAt),
    endsAt: createDate(endsAt),
    expert: withTitle(expert, t),
  }
}

/** Those that haven't ended, the earliest first. */
export const upcomingOf = (sessions: TherapistBookingSession[] = [], t: ClinicT) =>
  sessions
    .flatMap((session) => toSession(session, t) ?? [])
    .filter(({ endsAt }) => endsAt.getTime() > Date.now())
    .sort((a, b) => a.startsAt.getTime() - b.startsAt.getTime())

export const availabilityOf = ({ startsAt, endsAt }: Session) => ({
  startDate: startsAt.toISOString(),
  endDate: endsAt.toISOString(),
})

/** The member accepts or refuses an invitation on the summary, where the price stands. */
export const openingOf = (session: Session): BookingStep<'UpcomingSession' | 'BookingSummary'> =>
  session.confirmedAt
    ? ['UpcomingSession', { sessionId: session.id }]
    : [
        'BookingSummary',
        {
          sessionId: session.id,
          medicalAdminId: session.expert.id,
          sessionType: session.sessionType,
          availability: availabilityOf(session),
          bookedForUser: session.bookedForUser ?? undefined,
        },
      ]
