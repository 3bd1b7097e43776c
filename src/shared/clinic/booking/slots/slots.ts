// Days and hours are those of the phone's own time zone, whatever zone the server writes.
import { formatISO } from 'date-fns/formatISO'
import { parseISO } from 'date-fns/parseISO'
import type { TherapistBookingAvailability } from '@/api-sdk/clinic/bookingRecords'
import { datetimeFromString, formatDate, type DateValue } from '@/foundation/dates'

export interface Slot {
  start: Date
}

export interface AvailabilitySlot extends Slot {
  end: Date
  /** The professional's id in the booking service. */
  therapistId: string
}

/** "20270104". Keys sort as texts in the order of their days. */
export const getSlotDayKey = (date: DateValue) => formatDate(date, 'yyyymmdd')

export const parseSlotDayKey = (key: string) => parseISO(key)

export const parseAvailability = ({ startDate, endDate }: TherapistBookingAvailability) => ({
  start: datetimeFromString(startDate),
  end: datetimeFromString(endDate),
})

export const serializeAvailability = (slot: { start: Date; end: Date }): TherapistBookingAvailability => ({
  startDate: formatISO(slot.start),
  endDate: formatISO(slot.end),
})

function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups: Record<string, Item[]> = {}
  for (const item of items) (groups[keyOf(item)] ??= []).push(item)
  return groups
}

export const groupByDay = <Item extends Slot>(slots: readonly Item[]) =>
  groupBy(slots, ({ start }) => getSlotDayKey(start))

interface Calendar {
  therapistId: string
  availabilities: readonly TherapistBookingAvailability[]
}

/** One slot for each start, earliest first. `draw`, from 0 to below 1, picks among those who share a start. */
export function mergeSlots(calendars: readonly Calendar[], draw: number): AvailabilitySlot[] {
  const slots = calendars
    .flatMap(({ therapistId, availabilities }) =>
      availabilities.map((availability) => ({ ...parseAvailability(availability), therapistId })),
    )
    .filter(({ start, end }) => start < end)
  return Object.values(groupBy(slots, ({ start }) => formatISO(start)))
    .flatMap((shared) => shared[Math.floor(draw * shared.length)] ?? [])
    .sort((a, b) => a.start.getTime() - b.start.getTime())
}
