import type { OpenTimes, OpenTimeSlot } from '@/api-sdk/fr/records/healthProfessional'

/** In the order of the legend. */
export const AVAILABILITIES = {
  with_appointment: { text: 'withAppointment', color: 'action' },
  without_appointment: { text: 'withoutAppointment', color: 'positive' },
  home_visit: { text: 'homeVisit', color: 'pink' },
} as const
export type AvailabilityType = keyof typeof AVAILABILITIES
const TYPES = Object.keys(AVAILABILITIES) as AvailabilityType[]

/** As the device counts them: from Sunday. */
const DAYS = [0, 1, 2, 3, 4, 5, 6] as const
export type Day = (typeof DAYS)[number]

export interface Slot {
  day: Day
  availabilityType: AvailabilityType
  startTime: string
  endTime: string
}

type Times = OpenTimes | null | undefined

export const isTime = (text: string | null | undefined): text is string =>
  /^([01]\d|2[0-3]):[0-5]\d$/.test(text ?? '')

function readSlot(day: Day, { availabilityType: type, startTime, endTime }: OpenTimeSlot): Slot[] {
  const availabilityType = TYPES.find((known) => known === (type ?? 'without_appointment'))
  const isSound = availabilityType && isTime(startTime) && isTime(endTime) && startTime < endTime
  return isSound ? [{ day, availabilityType, startTime, endTime }] : []
}

/** The earliest first. A slot that can't be read costs only itself. */
export const slotsOn = (openTimes: Times, day: Day) =>
  (openTimes?.[day] ?? [])
    .flatMap((slot) => readSlot(day, slot))
    .sort((a, b) => a.startTime.localeCompare(b.startTime))

const weekFrom = (openTimes: Times, firstDay: number) =>
  [...DAYS.slice(firstDay), ...DAYS.slice(0, firstDay)].flatMap((day) => slotsOn(openTimes, day))

export const hasKnownOpeningTimes = (openTimes: Times) => weekFrom(openTimes, 0).length > 0

export function getTypesOfAvailability(openTimes: Times) {
  const slots = weekFrom(openTimes, 0)
  return TYPES.filter((type) => slots.some((slot) => slot.availabilityType === type))
}

const timeOf = (date: Date) => date.toTimeString().slice(0, 5)

/** Today's slots come round again in a week. */
export const getNextAvailableTime = (openTimes: Times, now: Date): Slot | undefined =>
  slotsOn(openTimes, now.getDay() as Day).find(({ endTime }) => timeOf(now) < endTime) ??
  weekFrom(openTimes, now.getDay() + 1)[0]

export function getNextAvailabilityKey({ day, startTime, endTime }: Slot, now: Date) {
  const daysAhead = day - now.getDay()
  if (daysAhead === 1) return 'tomorrowStarting'
  if (daysAhead !== 0) return 'availableDayTime.thisWeek'
  if (timeOf(now) < startTime) return 'todayStarting'
  return timeOf(now) <= endTime ? 'todayUntil' : 'availableDayTime.nextWeek'
}
