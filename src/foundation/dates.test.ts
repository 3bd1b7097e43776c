import { runInThisContext } from 'node:vm'
import {
  addMonths,
  createDate,
  datetimeFromString,
  formatDate,
  formatDateTimeByRecency,
  formatDay,
  getAge,
  getFirstDayOfMonth,
  getLastDayOfMonth,
  getNumberOfDaysBetweenDates,
  hasStarted,
  parseDate,
  readToday,
} from './dates'
import { changeLocale } from './texts'

// Jest's `process` is a copy: only the real one moves the time zone.
const { env } = runInThisContext('process') as NodeJS.Process
const zoneBefore = env.TZ ?? Intl.DateTimeFormat().resolvedOptions().timeZone

const day = (date: Date) => formatDate(date, 'yyyy-mm-dd')

beforeEach(() => changeLocale('fr-FR'))
afterEach(() => jest.useRealTimers())
afterAll(() => void (env.TZ = zoneBefore))

describe.each([
  ['Europe/Paris', '01/03/2024 03:30'],
  ['America/Toronto', '29/02/2024 21:30'],
  ['America/Martinique', '29/02/2024 22:30'],
])('in %s', (zone, localTime) => {
  beforeAll(() => void (env.TZ = zone))

  test.each([
    '2024-03-01 02:30:00.123456',
    '2024-03-01T02:30:00',
    '2024-03-01T02:30Z',
    '2024-03-01T04:30:00+02:00',
  ])('%s is shown in local time', (text) => expect(formatDate(text, 'dd/mm/yyyy HH:MM')).toBe(localTime))

  test('a day stays that day', () => {
    expect(formatDate('2024-03-01', 'dddd d mmmm yyyy')).toBe('vendredi 1 mars 2024')
    expect(day(parseDate('2024-03-01T00:00:00Z'))).toBe('2024-03-01')
    expect(day(getFirstDayOfMonth('2024-03-01'))).toBe('2024-03-01')
    expect(day(getLastDayOfMonth('2024-02-01'))).toBe('2024-02-29')
    expect(day(addMonths(createDate('2024-01-31'), 1))).toBe('2024-02-29')
    expect(getNumberOfDaysBetweenDates('2024-03-01', '2024-04-01')).toBe(31)
  })

  test.each([0, 23])("today and birthdays are the member's at %i:30", (hour) => {
    jest.useFakeTimers({ now: new Date(2024, 2, 1, hour, 30) })
    expect(readToday()).toBe('2024-03-01')
    const days = ['2024-02-29', '2024-03-01', '2024-03-01T22:00:00Z', '2024-03-02', 'soon']
    expect(days.map((day) => hasStarted(day, readToday()))).toEqual([true, true, true, false, true])
    expect([getAge('2006-03-01'), getAge('2006-03-02')]).toEqual([18, 17])
  })

  test.each([
    ['2024-04-01T08:05', 'aujourd’hui,\u00a008:05', 'aujourd’hui à 08:05'],
    ['2024-03-31T00:00', 'hier,\u00a000:00', 'hier à 00:00'],
    ['2024-03-30T23:59', 'samedi\u00a023:59', 'samedi à 23:59'],
    ['2024-03-26T00:00', 'mardi\u00a000:00', 'mardi à 00:00'],
    ['2024-03-25T23:59', 'le\u00a025/03/2024', 'le 25/03/2024 à 23:59'],
  ])('recency of %s, the day after the clocks of Paris changed', (wallClock, short, long) => {
    jest.useFakeTimers({ now: new Date('2024-04-01T12:00') })
    const date = new Date(wallClock)
    expect([formatDateTimeByRecency(date), formatDateTimeByRecency(date, true)]).toEqual([short, long])
  })

  test('in English an older day names its month', () => {
    expect(formatDateTimeByRecency(new Date('2024-03-08T08:05'), true, 'en')).toBe(
      'on Mar\u00a08, 2024 at 08:05',
    )
  })
})

test('names follow the locale at once', async () => {
  const date = new Date(2024, 2, 3, 0, 7, 9)
  await changeLocale('nl-BE')
  expect(formatDate(date, 'ddd dd mmm yy, h:MM:ss TT')).toBe('zo 03 mrt 24, 12:07:09 AM')
  await changeLocale('es-ES')
  expect(formatDate(date, "dddd d 'de' mmmm")).toBe('domingo 3 de marzo')
})

test('who was born on 29 February is a year older on 1 March', () => {
  expect([getAge('2004-02-29', '2022-02-28'), getAge('2004-02-29', '2022-03-01')]).toEqual([17, 18])
})

test.each(['', 'soon', '2023-02-30'])('"%s" is no date, and shows as nothing', (text) => {
  expect(datetimeFromString(text).getTime()).toBeNaN()
  expect(formatDate(text, 'dd/mm/yyyy') + formatDateTimeByRecency(text)).toBe('')
})

test.each([
  ['2026-01-01', 'date', 'fr', '1er janvier 2026'],
  ['2026-08-21', 'shortDay', 'fr', '21 août'],
  ['2026-01-01', 'date', 'en', 'January 1, 2026'],
  ['2026-03-01', 'day', 'es', '1 de marzo'],
  [null, 'day', 'fr', ''],
] as const)('%s as a %s in %s reads "%s"', (value, style, language, text) => {
  expect(formatDay(value, style, language).replace(/\s/g, ' ')).toBe(text)
})
