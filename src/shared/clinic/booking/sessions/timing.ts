import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import type { ClinicT } from '../../typed'
import type { Session } from './Session'

const MINUTE = 60_000
const OPEN_MINUTES_BEFORE = 5

/** Negative once the date has passed. */
export const computeDelayInMinutes = (date: Date, now: number) =>
  Math.round((date.getTime() - now) / MINUTE) || 0

/** The card's tag, and whether it shows the join button. */
export function liveDelay(
  startsAt: Date,
  now: number,
  t: ClinicT,
): { delayText?: string; canJoinSession: boolean } {
  const delayMinutes = computeDelayInMinutes(startsAt, now)
  const delayHours = Math.floor(delayMinutes / 60)

  function text() {
    if (delayMinutes < 0)
      return t('medicalChat:mobileClinicBooking.sessions.startedMinutes', { minutes: -delayMinutes })
    if (delayMinutes === 0) return t('medicalChat:mobileClinicBooking.sessions.startsNow')
    if (delayMinutes < 60) return t('medicalChat:mobileClinicBooking.sessions.delayMinutes', { delayMinutes })
    if (delayHours < 6) return t('medicalChat:mobileClinicBooking.sessions.delayHours', { delayHours })
    if (getNumberOfDaysBetweenDates(startsAt, now) === 0)
      return t('medicalChat:mobileClinicBooking.sessions.delayToday')
    return undefined
  }
  return { delayText: text(), canJoinSession: delayMinutes <= OPEN_MINUTES_BEFORE }
}

export function phaseOf({ startsAt, endsAt }: Pick<Session, 'startsAt' | 'endsAt'>, now: number) {
  if (now > endsAt.getTime()) return 'done'
  return startsAt.getTime() - now < OPEN_MINUTES_BEFORE * MINUTE ? 'live' : 'early'
}
