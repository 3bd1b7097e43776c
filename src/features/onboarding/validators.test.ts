import type { TextValues } from '@/foundation/texts'
import { validateBirthdate, validateName } from './validators'

const t = (key: string, values: TextValues = {}) =>
  [key.split('.').at(-1), ...Object.values(values)].join(' ')

afterEach(() => jest.useRealTimers())

test.each<[string | null, string | undefined]>([
  ['2010-06-15', undefined],
  ['2010-06-16', 'employeeTooYoung 16'],
  ['1905-06-16', undefined],
  ['1905-06-15', 'employeeTooOld 120'],
  ['2026-06-16', 'birthdateInFuture'],
  ['1990-03-12T10:00:00Z', undefined],
  ...['1990-02-31', '03/12/1990', '1990', ' ', null].map((text): [string | null, string] => [
    text,
    'invalid',
  ]),
])('late on 15 June 2026, the birth date %p gives %p', (birthdate, error) => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 23, 30) })
  expect(validateBirthdate(birthdate, t).error).toBe(error)
})

test('blanks alone are no name', () => {
  expect(validateName('  ', ' Roy ', t)).toEqual({
    hasErrors: true,
    newErrors: { firstName: 'firstName' },
    removeErrors: ['lastName'],
  })
})
