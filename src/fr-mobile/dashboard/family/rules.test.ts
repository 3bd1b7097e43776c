import { addYears, formatDate } from '@/foundation/dates'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { mayEdit } from '../../policy/mayEdit'
import { birthDateProblem } from './editing/birthDateProblem'
import { teletransmissionAlertOf } from '../../policy/teletransmission/alert'
import { removalDateOf } from './removal/removalRules'

const inYears = (years: number) => formatDate(addYears(new Date(), years), 'yyyy-mm-dd')

test.each([
  [{ birthDate: inYears(-10), ssn: null }, inYears(-11), undefined],
  [{ birthDate: inYears(-10), ssn: null }, inYears(-18), 'ageIssue'],
  [{ birthDate: null, ssn: null }, inYears(-40), undefined],
  [{ birthDate: '1986-11-14', ssn: '286116912304561' }, '1986-11-15', undefined],
  [{ birthDate: '1986-11-14', ssn: '286116912304561' }, '1986-12-14', 'ssnIssue'],
])('%j born on %s: %s', (person, day, problem) => expect(birthDateProblem(person, day)).toBe(problem))

const adult: Pick<Beneficiary, 'type' | 'birthDate' | 'ssn' | 'ntt' | 'referentSsns'> = {
  type: 'partner',
  birthDate: '1986-11-14',
  ssn: '286116912304561',
  ntt: null,
  referentSsns: [],
}

test.each([
  ['01', 4, '2022-01-01', 'overlapToSolve'],
  ['01', 5, '2022-01-01', 'overlap'],
  ['02', 2, '2022-01-01', 'overlap'],
  [undefined, 2, '2022-01-01', undefined],
  ['01', 2, inYears(1), 'inFuture'],
])(
  'an overlap on scheme %s in a family of %d, covered from %s: %s',
  (caisseRegime, size, startDate, alert) => {
    const links = caisseRegime ? { 1: { status: 'overlapping', caisseRegime } as const } : null
    const person = { ...adult, internalisedTeletransmissionStatusesBySsn: links }
    expect(teletransmissionAlertOf('overlapping', person, Array(size), startDate, inYears(0))).toBe(alert)
  },
)

const baby = { ...adult, type: 'child', birthDate: inYears(0), ssn: null } as const

test.each([
  ['an adult without a number', { ...adult, ssn: null }, undefined],
  ['an adult with a temporary number', { ...adult, ssn: null, ntt: '11234567890' }, undefined],
  ['a baby on another card', baby, undefined],
  ['a baby under a parent’s temporary number', { ...baby, referentSsns: ['786116912304505'] }, undefined],
  ['a baby on a parent’s card', { ...baby, referentSsns: ['286116912304561'] }, 'inFuture'],
])('before the cover, statements are promised only where they can come: %s', (_, person, alert) =>
  expect(teletransmissionAlertOf(undefined, person, [], inYears(1), inYears(0))).toBe(alert),
)

test('a link is being set up only for whom there is a number', () => {
  const alertAt = (age: number) => {
    const child = { ...baby, birthDate: inYears(-age), referentSsns: ['286116912304561'] }
    return teletransmissionAlertOf('pending', child, [], '2022-01-01', inYears(0))
  }
  expect([17, 18].map(alertAt)).toEqual(['pending', undefined])
})

test('no statements are promised or moved for a person whose first insurer is another one', () => {
  const links = { 1: { status: 'overlapping', caisseRegime: '01' } as const }
  const person = {
    ...adult,
    internalisedTeletransmissionStatusesBySsn: links,
    surcomplementaireStatusToDisplay: 'surcomplementaire',
  } as const
  for (const status of ['overlapping', 'pending'] as const)
    expect(teletransmissionAlertOf(status, person, [], '2022-01-01', inYears(0))).toBe('surco')
})

test.each([
  ['2022-01-01', '2023-01-01', undefined, '2026-03-10'],
  ['2022-01-01', '2026-06-30', undefined, '2026-06-30'],
  ['2022-01-01', '2026-06-30', 'has_madelin_coverage', '2026-03-10'],
  ['2026-04-01', null, undefined, '2026-04-01'],
] as const)(
  'covered from %s, committed until %s, reason %s: ends on %s',
  (startDate, commitmentEndDate, reason, end) => {
    expect(removalDateOf({ startDate, commitmentEndDate }, reason, '2026-03-10')).toBe(end)
  },
)

test.each([
  [{ type: 'primary', isEnded: true }, true],
  [{ type: 'partner', isEnded: false }, true],
  [{ type: 'partner', isEnded: true }, false],
  [{ type: 'child', isEnded: false }, false],
])('%j edits a child without a login: %s', (viewer, isAllowed) => {
  const [me, child] = [
    { ...viewer, userId: 1 },
    { type: 'child', userId: 2 },
  ] as Beneficiary[]
  expect([me!, child!].map((person) => mayEdit(person, [me!, child!], 1))).toEqual([true, isAllowed])
})
