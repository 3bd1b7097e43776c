import { formatForDateTime, prettyRelativeDate } from './dates'

const march = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute)
const now = march(20, 10).getTime()

test.each([
  [march(20, 0, 5), 'fr', 'aujourd’hui à 00:05'],
  [march(21, 9), 'nl', 'vandaag om 09:00'],
  [march(19, 23, 55), 'fr', 'hier à 23:55'],
  [march(19, 1, 5), 'es', 'ayer a la 01:05'],
  [march(14, 9), 'en', 'Saturday at 09:00'],
  [march(13, 23), 'fr', '13 mars 2026 à 23:00'],
  ['soon', 'fr', ''],
] as const)('the header of %s in %s is "%s"', (date, language, text) => {
  expect(formatForDateTime(date, now, language).replace(/\s/g, ' ')).toBe(text)
})

test.each([
  [march(20, 9, 57), 'en', 'just now'],
  [march(21, 9), 'fr', 'à l’instant'],
  [march(20, 0, 5), 'nl', 'vandaag'],
  [march(19, 1), 'en', 'yesterday'],
  [march(18, 22), 'en', '2 days ago'],
  [march(9, 19), 'en', '11 days ago'],
  [new Date(2026, 0, 5, 0, 10), 'fr', 'le 05/01/2026'],
  [new Date(2026, 0, 5, 23, 50), 'en', 'Jan\u00a05, 2026'],
  ['soon', 'fr', ''],
] as const)('in a list, %s in %s is "%s"', (date, language, text) => {
  expect(prettyRelativeDate(date, now, language)).toBe(text)
})
