import { ApiError, NetworkError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import type { FrT } from '../typed'
import { ageRules } from './ageRules'
import { formatApiErrorResponse, getError, getErrorMessage } from './apiErrors'
import { validateBirthDate, validateIban, validateName, validateSSN, type Newcomer } from './personValidators'

const t = ((key: string) => key.split('.').at(-1)) as FrT
const IBAN = 'FR1420041010050500013M02606'
const withKey = (digits: string) => digits + String(97 - (Number(digits) % 97)).padStart(2, '0')

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-01-15T12:00:00Z') }))
afterAll(() => jest.useRealTimers())

test.each([
  [IBAN, 'child', undefined],
  [IBAN, 'partner', 'usedIban'],
  [`${IBAN}1`, 'partner', 'badIban'],
] as const)('the account %s, held by a %s: %s', (iban, type, error) => {
  expect(validateIban(iban, [{ type, firstName: 'Alix', currentSettlementIban: { iban } }], t).iban).toBe(
    error,
  )
})

test.each([
  [withKey('1600569123456'), 65, 'ssnTooOld'],
  [withKey('1600569123456'), undefined, undefined],
  [withKey('1090569123456'), 65, 'ssnTooYoung'],
  [withKey('1081269123456'), 65, undefined],
  [undefined, 65, undefined],
  [withKey('1490569123456'), 75, 'ssnTooOld'],
])('the number %s with the limit %s: %s', (ssn, maxAge, error) => {
  expect(validateSSN(ssn, maxAge, t).error).toBe(error)
})

const child = {
  beneficiaryEnrollmentType: 'child',
  birthDate: '2000-02-01',
  healthPlanMaxChildAge: 26,
} as const
const partner = { beneficiaryEnrollmentType: 'partner', primaryIsIndividual: true } as const

test.each<[Newcomer, string | null]>([
  [child, null],
  [{ ...child, onDate: '2026-02-01' }, 'childTooOld'],
  [{ ...child, onDate: '2026-02-01', healthPlanMaxChildAge: null }, null],
  [{ ...child, birthDate: '2020-02-30' }, 'invalid'],
  [{ ...child, birthDate: '2026-01-17' }, 'unborn'],
  [{ ...partner, birthDate: '2026-01-17' }, 'invalid'],
  [{ ...partner, birthDate: '1960-12-31' }, 'partnerTooOld'],
  [{ ...partner, birthDate: '1960-12-31', primaryIsIndividual: false }, null],
  [{ ...partner, birthDate: '2008-12-31' }, null],
  [{ ...partner, birthDate: '2009-01-01' }, 'partnerTooYoung'],
])('the birth date of %j: %s', (person, error) => expect(validateBirthDate(person, t)).toBe(error))

test.each([
  ['123456782', true],
  ['123456789', false],
  ['35600000000013', true],
  ['1234567820', false],
  [null, true],
  [undefined, false],
])('the company number %s passes: %s', (value, passes) => expect(ageRules.sirenOrSiret(value)).toBe(passes))

test('an error reads by its code, and only an unlisted code is logged, once', () => {
  const logged = jest.spyOn(Logger, 'error').mockImplementation(() => {})
  const refusal = (kivocode: number) =>
    Object.assign(Object.create(ApiError.prototype), { kivocode, status: 400 })
  expect(getError(refusal(311), t)).toEqual({ kivocode: 311, status: 400, message: 'ssnAlreadyExists' })
  expect(getError(new Error('Network request failed'), t).message).toBe('Network request failed')
  expect(getErrorMessage(new NetworkError(), t)).toBe('noAnswer')
  expect(getErrorMessage(new Error('No address'), t)).toBe('default')
  expect(getErrorMessage(new ApiError(429), t)).toBe('tooManyAttempts')
  const unlisted = refusal(999)
  for (const _render of [1, 2]) expect(getErrorMessage(unlisted, t)).toBe('unknownError')
  expect(logged.mock.calls).toEqual([['Missing error message for kivocode 999']])
})

test.each([
  [undefined, { kivocode: 0, kivodesc: 'unhandled error', message: 'default', type: 'unknown' }],
  ['404 Not Found', { kivocode: 0, kivodesc: 'unhandled error', message: 'default', type: 'unknown' }],
  [
    { kivocode: 311, message: '' },
    { kivocode: 311, message: 'default' },
  ],
  [
    { kivocode: 311, message: 'Taken' },
    { kivocode: 311, message: 'Taken' },
  ],
])('%j becomes a record with a code and a message', (thrown, record) =>
  expect(formatApiErrorResponse(thrown, t)).toEqual(record),
)

test('a name’s errors go once its field is filled', () => {
  expect(validateName('Zoé', ' ', t)).toEqual({
    hasErrors: true,
    newErrors: { lastName: 'lastName' },
    removeErrors: ['firstName'],
  })
  expect(validateName('Zoé', 'Roy', t).hasErrors).toBe(false)
})
