/*
 * Checks how typed dates are completed, turned into ISO days and back, and carried from one
 * language to another. The tables run the same functions over `fr`, which puts the day first, and
 * `en`, which puts the year first.
 */
import {
  completeDate,
  errorMessageFromDate,
  formatIsoToLocal,
  formatLocalToIso,
  translateDate,
} from './dateText'

// In `12/3` the 3 is above 1, the highest first digit of a month, so it becomes `03` and the next
// slash follows at once. The 4 of `2023/05/4` gets its zero too, but no slash, as the day is the
// last part there.
test.each([
  ['fr', '4', '04/'],
  ['fr', '12', '12/'],
  ['fr', '12/3', '12/03/'],
  ['fr', '12/05/2023', '12/05/2023'],
  ['fr', '12/05/2023x9', '12/05/2023'],
  ['en', '2023', '2023/'],
  ['en', '2023/5', '2023/05/'],
  ['en', '2023/05/4', '2023/05/04'],
  ['fr', '1/', '01/'],
  ['fr', '1.12.1990', '01/12/1990'],
  ['fr', '2012-01-05', '05/01/2012'],
  ['en', '2024/1/15', '2024/01/15'],
  // Eight digits at once, to which the zeros are added.
  ['en', '20235678', '2023/05/0678'],
] as const)('%s: %s typed at the end reads %s', (language, typed, shown) => {
  expect(completeDate(typed, language)).toBe(shown)
})

// An invalid date under ten characters counts as incomplete, as `12/05/202` does with its nine.
// `2023/05/0678` has twelve, so it stays invalid.
test.each([
  ['fr', '12/05/2023', '2023-05-12', undefined],
  ['en', '2023/05/12', '2023-05-12', undefined],
  ['fr', '31/02/2023', undefined, 'INVALID_DATE'],
  ['en', '2023/02/31', undefined, 'INVALID_DATE'],
  ['fr', '32/01/2023', undefined, 'INVALID_DAY'],
  ['en', '2023/13/12', undefined, 'INVALID_MONTH'],
  ['fr', '12/05', undefined, 'INCOMPLETE_DATE'],
  ['fr', '12/05/202', undefined, 'INCOMPLETE_DATE'],
  ['fr', '1/10/2023', undefined, 'INCOMPLETE_DATE'],
  ['en', '2023/10/3', undefined, 'INCOMPLETE_DATE'],
  ['en', '2023/05/0678', undefined, 'INVALID_DATE'],
  ['fr', '', undefined, undefined],
] as const)('%s: “%s” is the day %s, with the problem %s', (language, text, day, problem) => {
  expect(formatLocalToIso(text, language)).toBe(day)
  expect(errorMessageFromDate(text, language)).toBe(problem)
})

// Translating goes by length alone: ten characters are reordered, the five of `12/05` come back
// untouched. From `fr` to `nl` nothing moves, since both put the day first.
test('a day follows the language, a half-typed one stays', () => {
  expect(formatIsoToLocal('2023-05-12', 'en')).toBe('2023/05/12')
  expect(formatIsoToLocal('2023-05-12T10:00:00Z', 'fr')).toBe('')
  expect(translateDate('12/05/2023', 'fr', 'en')).toBe('2023/05/12')
  expect(translateDate('12/05/2023', 'fr', 'nl')).toBe('12/05/2023')
  expect(translateDate('12/05', 'fr', 'en')).toBe('12/05')
})
