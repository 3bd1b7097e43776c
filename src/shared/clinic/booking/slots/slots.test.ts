import { runInThisContext } from 'node:vm'
import { formatDate } from '@/foundation/dates'
import { groupByDay, mergeSlots, parseAvailability, parseSlotDayKey, serializeAvailability } from './slots'

// Jest's `process` is a copy: only the real one moves the time zone.
const { env } = runInThisContext('process') as NodeJS.Process
const zoneBefore = env.TZ ?? Intl.DateTimeFormat().resolvedOptions().timeZone
afterEach(() => void (env.TZ = zoneBefore))

const calendar = (therapistId: string, ...starts: string[]) => ({
  therapistId,
  availabilities: starts.map((startDate) => ({
    startDate,
    endDate: new Date(Date.parse(startDate) + 45 * 60_000).toISOString(),
  })),
})

test.each<[string, string, string[], Record<string, string[]>]>([
  [
    'late in the evening',
    'America/Toronto',
    ['2027-01-05T05:30:00+01:00', '2027-01-05T09:00:00+01:00'],
    { 20270104: ['23:30'], 20270105: ['03:00'] },
  ],
  ['in the next year', 'Pacific/Noumea', ['2026-12-31T17:30:00+01:00'], { 20270101: ['03:30'] }],
  ['half an hour apart from Europe', 'Asia/Kolkata', ['2027-01-05T08:00:00Z'], { 20270105: ['13:30'] }],
  [
    'as the clocks go forward',
    'Europe/Paris',
    ['2027-03-27T22:30:00Z', '2027-03-28T00:30:00Z', '2027-03-28T01:00:00Z', '2027-03-28T22:00:00Z'],
    { 20270327: ['23:30'], 20270328: ['01:30', '03:00'], 20270329: ['00:00'] },
  ],
  [
    'as the clocks go back',
    'Europe/Paris',
    ['2027-10-31T00:30:00Z', '2027-10-31T01:30:00Z', '2027-10-31T22:30:00Z'],
    { 20271031: ['02:30', '02:30', '23:30'] },
  ],
  ['on a day without a midnight', 'America/Santiago', ['2027-09-05T04:00:00Z'], { 20270905: ['01:00'] }],
])(
  'slots %s in %s fall on the phone’s days, and are booked at the server’s moments',
  (_, zone, starts, expected) => {
    env.TZ = zone
    const slots = mergeSlots([calendar('t1', ...starts)], 0)
    const days = Object.entries(groupByDay(slots)).map(([key, ofDay]) => [
      formatDate(parseSlotDayKey(key), 'yyyymmdd'),
      ofDay.map(({ start }) => formatDate(start, 'HH:MM')),
    ])
    expect(Object.fromEntries(days)).toEqual(expected)

    const handedOn = slots.map(serializeAvailability).map(parseAvailability)
    expect(
      handedOn.map(({ start, end }) => [start.getTime(), (end.getTime() - start.getTime()) / 60_000]),
    ).toEqual(starts.map((start) => [Date.parse(start), 45]))
  },
)

test.each([
  [0, ['b', 'a', 'a']],
  [0.99, ['b', 'b', 'a']],
])('with the draw %d a shared start is offered once, and an unreadable one not at all', (draw, expected) => {
  const a = calendar('a', '2027-01-05T14:00:00Z', '2027-01-05T10:00:00Z')
  const b = calendar('b', '2027-01-05T11:00:00+01:00', '2027-01-05T09:00:00Z')
  b.availabilities.push({ startDate: 'soon', endDate: 'later' })
  expect(mergeSlots([a, b], draw).map(({ therapistId }) => therapistId)).toEqual(expected)
})
