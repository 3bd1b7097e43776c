import { sampleCoverage } from '@local-server/fr/coverage/plan'
import type { HealthGuarantee, SubGuarantee } from '@/api-sdk/fr/records/guarantee'
import { getReimbursementParts } from './explanation/reimbursementParts'
import { addGuaranteeCellComment, CoveredBySecuString, sidesOf } from './first-version/valueCell'
import { conditionsOf, findGuarantee, mainSubGuarantees, optionGainOf } from './guaranteeRules'

const sample = (code: string, option = 0) =>
  findGuarantee(sampleCoverage({ language: 'en', option }, 2).renderedGuaranteesV2, code)!

const withSubs = (...subs: Partial<SubGuarantee>[]) => ({
  ...sample('GLASSES'),
  subGuarantees: subs.map((sub, index): SubGuarantee => ({
    title: String(index),
    shortCode: String(index),
    beneficiaryType: 'all',
    orderInCoverageTable: -index,
    reimbursementInfo: [],
    ...sub,
  })),
})

test.each([
  [[], ''],
  [['all', 'all', 'all'], '21'],
  [['adult', 'all'], '10'],
  [['adult', 'adult', 'adult', 'child', 'all'], '432'],
] as const)('the overview of %j keeps "%s"', (types, kept) => {
  const guarantee = withSubs(...types.map((beneficiaryType) => ({ beneficiaryType })))
  expect(
    mainSubGuarantees(guarantee)
      .map(({ title }) => title)
      .join(''),
  ).toBe(kept)
})

test('a condition is told once, and names what it applies to unless that is everything', () => {
  const guarantee = withSubs(
    { description: 'both' },
    { description: 'both', staticTemplatedClaimAdditionalInfo: 'one' },
  )
  expect(conditionsOf(guarantee)).toEqual([
    { text: 'both', titles: [] },
    { text: 'one', titles: ['1'] },
  ])
})

test.each([
  ['glasses', '€500 a pair (Complex lenses · Outside 100% Santé)'],
  ['CONTACT_LENSES', '€200 a year'],
  ['ACUPUNCTURE', undefined],
])('the option changes %s to %s', (code, gain) => {
  expect(optionGainOf(sample(code), sample(code, 1))).toBe(gain)
})

test('an option gains nothing where the parts of a guarantee only lack their codes', () => {
  const parts = ['€100', '€200'].map((templatedClaim) => ({
    shortCode: '',
    reimbursementInfo: [{ type: 'all', templatedClaim }] as SubGuarantee['reimbursementInfo'],
  }))
  expect(optionGainOf(withSubs(...parts), withSubs(...parts))).toBeUndefined()
})

test.each([
  [3000, { ss: 1550, kivo: 1250, user: 200 }],
  [12000, { ss: 1550, kivo: 8250, user: 2200 }],
])('a care of %i cents is shared as %j', (totalCents, parts) => {
  expect(getReimbursementParts({ totalCents, brssCents: 2500, coverage: 4 }).amountCents).toMatchObject(parts)
})

test('a first-version claim gets its reservation on the better side only', () => {
  const full = 'Entièrement remboursé'
  const item = {
    templatedSsClaim: CoveredBySecuString,
    templatedClaim: full,
    templatedClaimNonOptam: full,
    templatedClaimConventionne: '80 €',
  } as HealthGuarantee
  expect(sidesOf(item).map(({ side, text }) => [side, text])).toEqual([
    ['optam', `${full} si couvert par la sécu`],
    ['nonOptam', full],
    ['conventionne', '80 €'],
  ])
  expect(addGuaranteeCellComment(full, { ...item, templatedSsClaim: '70 %' })).toBe(full)
})
