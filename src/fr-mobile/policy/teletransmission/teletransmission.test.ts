import type { TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import { addYears, formatDate } from '@/foundation/dates'
import { translator } from '@/foundation/texts'
import { doStatementsCome } from './status'
import { isEligibleToAmeliOverlappingFeature, shouldDisplayStatusAlert } from './rules'
import { teletransmissionStatusDisplay } from './statusDisplay'

test.each([
  ['transposing', 'activation', 'blue'],
  ['active', 'active', 'positive'],
  ['wrong_referent', 'failed', 'warning'],
  ['CMU', 'inactive', 'grey'],
  ['cmu', 'noLink', 'grey'],
  ['error', 'noLink', 'grey'],
  [undefined, 'noLink', 'grey'],
])('the status %s shows as %s', (status, kind, color) => {
  expect(teletransmissionStatusDisplay(status, translator())).toMatchObject({
    label: `teletransmissionStatusLabel.${kind}`,
    color,
  })
})

test.each([
  ['01', 4, true],
  ['01', 5, false],
  ['1', 1, false],
  [null, 1, false],
])('scheme %s with %i people may end an overlap online: %s', (caisseRegime, people, eligible) => {
  expect(isEligibleToAmeliOverlappingFeature({ caisseRegime }, Array(people))).toBe(eligible)
})

test.each([
  [17, null, null, true],
  [18, null, null, false],
  [18, '208036912304561', null, true],
  [18, '208036912304561', '2026-01-31', false],
])(
  'at %d, with the own number %s and covered until %s, statements come by a link that was active: %s',
  (age, ssn, endDate, come) => {
    const birthDate = formatDate(addYears(new Date(), -age), 'yyyy-mm-dd')
    const referentSsns = ['286116912304561']
    const child = { type: 'child' as const, birthDate, ssn, ntt: null, referentSsns, endDate }
    expect(doStatementsCome(child, 'active')).toBe(come)
  },
)

test('one number that overlaps or is unknown is enough for the alert', () => {
  const alerts = (...statuses: TeletransmissionStatus[]) =>
    shouldDisplayStatusAlert({
      internalisedTeletransmissionStatusesBySsn: Object.fromEntries(
        statuses.map((status, ssn) => [ssn, { status }]),
      ),
    })
  expect([alerts('active', 'unknown_beneficiary'), alerts('overlapping')]).toEqual([true, true])
  expect([alerts('wrong_detail'), alerts(), shouldDisplayStatusAlert({})]).toEqual([false, false, false])
})
