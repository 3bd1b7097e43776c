import type { SessionExpert, TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { createDate } from '@/foundation/dates'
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
export function toSession({
  expert,
  startsAt,
  endsAt,
  ...rest
}: TherapistBookingSession): Session | undefined {
  if (!expert) return undefined
  const fullName = expert.fullName ?? [expert.firstName, expert.lastName].filter(Boolean).join(' ')
  return {
    ...rest,
    startsAt: createDate(startsAt),
    endsAt: createDate(endsAt),
    expert: { ...expert, fullName },
  }
}

/** Those that haven't ended, the earliest first. */
export const upcomingOf = (sessions: TherapistBookingSession[] = []) =>
  sessions
    .flatMap((session) => toSession(session) ?? [])
    .filter(({ endsAt }) => endsAt.getTime() > Date.now())
    .sort((a, b) => a.startsAt.getTime() - b.startsAt.getTime())

export const availabilityOf = ({ startsAt, endsAt }: Session) => ({
  startDate: startsAt.toISOString(),
  endDate: endsAt.toISOString(),
})
