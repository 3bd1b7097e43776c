/*
 * Runs the two comparisons over tables of cases, where a row gives both versions and the answer
 * expected. The first table covers guarantees with one field per claim, the second those with a
 * list of reimbursements by type.
 */
import { areGuaranteesIdentical, areGuaranteesV2Identical } from './identicalGuarantees'

const sante = { templatedClaim100PcSante: '100 %', templatedClaimNon100PcSante: '300 €' }

// A change in templatedClaim is passed over beside the sante lines but counts beside
// templatedClaimNonOptam, because the wording in use decides which fields are compared.
test.each([
  ['both missing', null, undefined, true],
  ['one missing', {}, null, false],
  ['the lines that aren’t shown', { ...sante, templatedClaim: 'a' }, { ...sante, templatedClaim: 'b' }, true],
  ['one of two shown lines', sante, { ...sante, templatedClaimNon100PcSante: '200 €' }, false],
  [
    'the claim beside one outside OPTAM',
    { templatedClaim: 'a', templatedClaimNonOptam: 'x' },
    { templatedClaim: 'b', templatedClaimNonOptam: 'x' },
    false,
  ],
  ['empty and missing', { templatedClaim: 'a', templatedClaimNonOptam: '' }, { templatedClaim: 'a' }, true],
])('first version: %s', (_, first, second, expected) =>
  expect(areGuaranteesIdentical([first, second])).toBe(expected),
)

const [a, b] = [
  { type: 'optam', templatedClaim: '50 €' },
  { type: 'non_optam', templatedClaim: '30 €' },
] as const

// The third row keeps the text and changes only the type, so equal words under another type must
// not match.
test.each([
  ['another order', [a, b], [b, a], true],
  ['a line more', [a], [a, b], false],
  ['another kind', [a], [{ ...b, templatedClaim: a.templatedClaim }], false],
  ['nothing promised', [], [], true],
])('second version: %s', (_, first, second, expected) =>
  expect(
    areGuaranteesV2Identical([{ reimbursementInfos: [...first] }, { reimbursementInfos: [...second] }]),
  ).toBe(expected),
)
