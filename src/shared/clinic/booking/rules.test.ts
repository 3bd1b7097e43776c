import { formatDayTime } from '@/foundation/dates'
import type { ClinicT } from '../typed'
import { getNextAvailabilityColor, nextAvailabilityWording } from './nextAvailability'
import { freeSessionsOrPriceString, priceSession } from './pricing'
import { afterProfile } from './steps'
import { dayTimeAtHome } from './timeZone'

const short = { duration: 45, priceMultiplier: 0 }
const long = { duration: 60, priceMultiplier: 1.5, creditMultiplier: 2, forceSameLengthSlot: true }

test.each([
  [60, short, 1, { price: 60, priceInCredits: 1, isMemberPaying: false }],
  [60, short, 0, { price: 60, isMemberPaying: true }],
  [60, long, 1, { price: 90, priceInCredits: 2, isMemberPaying: true }],
  [60, long, 2, { isMemberPaying: false }],
  [60, undefined, 0, { price: 60, priceInCredits: 1, currency: 'eur' }],
  [60, long, undefined, { remainingCredits: null, isMemberPaying: false }],
  [0, long, 0, { price: 0, isMemberPaying: false }],
])('%d € for %j with %s credits left', (amount, configuration, remaining, expected) => {
  const credits = remaining === undefined ? undefined : { remaining, used: 0 }
  expect(priceSession({ pricing: { amount }, configuration, credits })).toMatchObject(expected)
})

test.each([
  [1, 60, true, 'freeSessions'],
  [0, 60, false, 'price'],
  [null, 60, true, 'priceWithMultipleSessions'],
  [1, 0, false, 'free'],
])('with %s credits and a price of %d, several lengths %s, the line is "%s"', (left, price, several, key) => {
  const t = ((whole: string) => whole.split('.').at(-1)) as ClinicT
  expect(freeSessionsOrPriceString(left, price, 'eur', t, { offersMultipleSessions: several })).toBe(key)
})

describe('after a profile', () => {
  const professional = { medicalAdminId: 'ma-3', sessionType: 'therapy' } as const
  const offer = { ...professional, configurations: [short, long] }

  test.each([[undefined], [[45, 60]], [[]]])('the free lengths %j leave the length to ask', (lengths) => {
    expect(afterProfile({ ...offer, availableSessionDurations: lengths })).toEqual([
      'SessionDurationChoice',
      professional,
    ])
  })

  test('a single length goes on to its slots', () => {
    const search = {
      medicalAdminIds: ['ma-3'],
      sessionType: 'therapy',
      sessionDuration: 60,
      forceSameLengthSlot: true,
    }
    expect(afterProfile({ ...offer, availableSessionDurations: [60] })).toEqual([
      'AvailabilitiesSelection',
      search,
    ])
    expect(afterProfile({ ...offer, configurations: [long] })).toEqual(['AvailabilitiesSelection', search])
  })
})

describe('a next slot', () => {
  // 2 March 2026 is a Monday.
  test.each([
    ['02', '02T23:00', 'today', '$green700'],
    ['07', '08T23:00', 'tomorrow', '$green700'],
    ['02', '07T09:00', 'onDayOfWeek', '$green700'],
    ['02', '09T09:00', 'nextWeek', '$orange700'],
    ['08', '17T09:00', 'inMonth', '$orange700'],
    ['03', '02T09:00', undefined, '$green700'],
    ['02', '16T09:00', 'inMonth', '$red700'],
  ])('seen on %s for %s reads %s, in %s', (day, slot, wording, colour) => {
    const [date, today] = [new Date(`2026-03-${slot}`), `2026-03-${day}`]
    expect([nextAvailabilityWording(date, today), getNextAvailabilityColor(date, today)]).toEqual([
      wording,
      colour,
    ])
  })
})

test.each([
  ['2027-01-14T16:00:00Z', new Date(2027, 0, 14, 17), undefined],
  ['2027-07-14T22:30:00Z', new Date(2027, 6, 15, 0, 30), undefined],
  ['2027-07-14T02:30:00Z', new Date(2027, 6, 13, 22, 30), -4],
])('whoever books %s away from home also reads the hour there', (start, atHome, homeOffset) => {
  const isAtHome = atHome.getTime() === Date.parse(start)
  expect(dayTimeAtHome(start, homeOffset)).toBe(isAtHome ? undefined : formatDayTime(atHome))
})
