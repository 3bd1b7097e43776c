import { z } from 'zod'
// Madrid's clock is the clinic's.
import { atClinic, dayAtClinic, HOUR, MINUTE, withOffset } from '../../common/clinic/booking/clock'
import { found } from '../../http'
import { sampleDoctors } from './sampleDoctors'

const HOURS = ['09:00', '09:30', '12:30', '17:00', '18:30']
export const SLOT_LENGTH = 30 * MINUTE

/** The query of a request for slots. */
export const slotsQuestion = z.strictObject({
  num_days: z.coerce.number().int().min(1).max(90),
  start_date: z.iso.date().optional(),
  timeout: z.coerce.number().positive().optional(),
})

/** Who offers an activity. It refuses one that nobody does. */
export const doctorOf = (activityId: string) =>
  found(sampleDoctors.find((doctor) => doctor.bookable_activities?.some(({ id }) => id === activityId)))

const isWorkingDay = (day: string) => new Date(day).getUTCDay() % 6 !== 0

const daysFrom = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    new Date(Date.parse(first) + index * 24 * HOUR).toISOString().slice(0, 10),
  )

/** The doctors' diaries: `const slots = world.state(networkSlots)`. A start is a moment in milliseconds. */
export function networkSlots() {
  const taken = new Set<string>()
  const keyOf = (activityId: string, start: number) => `${activityId} ${start}`

  const startsOn = (activityId: string, day: string) =>
    (isWorkingDay(day) ? HOURS : [])
      .map((time) => atClinic(day, time))
      .filter((start) => start > Date.now() && !taken.has(keyOf(activityId, start)))

  return {
    isOffered: (activityId: string, start: number) =>
      startsOn(activityId, dayAtClinic(start)).includes(start),
    take: (activityId: string, start: number) => void taken.add(keyOf(activityId, start)),
    release: (activityId: string, start: number) => void taken.delete(keyOf(activityId, start)),
    /** The answer to a request for slots. */
    free: (activityId: string, { start_date, num_days }: z.infer<typeof slotsQuestion>) =>
      daysFrom(start_date ?? dayAtClinic(Date.now()), num_days)
        .flatMap((day) => startsOn(activityId, day))
        .map((start) => ({ start: withOffset(start), end: withOffset(start + SLOT_LENGTH) })),
  }
}
