import type { EyewearBeneficiaryEligibility } from '@/api-sdk/fr/glassesOrders'
import { afterCheck, afterProof, firstOption, firstStep, wearersOf } from './steps'

const person = (type: string, canSubmitOrder: boolean, userId = 1): EyewearBeneficiaryEligibility => ({
  userId,
  firstName: type,
  type,
  canSubmitOrder,
})
const [me, blocked, partner, child] = [
  person('primary', true),
  person('primary', false),
  person('partner', true, 2),
  person('child', true, 3),
]
const adults = { status: 'available', forKid: false, clipOnAvailable: true }
const kids = { ...adults, forKid: true, clipOnAvailable: false }
const facts = {
  frame: adults,
  forKid: false,
  policy: { aniStartOn: null, aniJustificationRequirement: null },
  eligibility: { problem: null },
  family: [me],
  grownUpIds: [1, 2],
  memberId: 1,
  today: '2026-12-27',
}
const portability = (aniStartOn: string, aniJustificationRequirement: string | null) => ({
  ...facts,
  policy: { aniStartOn, aniJustificationRequirement },
})

test.each([
  ['alone, for an adult', facts, 'EyewearCheckoutBlueFilterOption'],
  [
    'a partner who may order too',
    { ...facts, family: [me, partner, child] },
    'EyewearCheckoutBeneficiarySelection',
  ],
  [
    'the only child',
    { ...facts, frame: kids, forKid: true, family: [me, child] },
    'EyewearCheckoutPrescription',
  ],
  // A link says "for a child" too easily.
  ['an adult’s frame for a child', { ...facts, forKid: true }, 'EyewearCheckoutBeneficiarySelection'],
  ['a frame that is sold out', { ...facts, frame: { ...adults, status: 'out_of_stock' } }, undefined],
  ['nobody may order', { ...facts, family: [blocked] }, 'EyewearCheckoutBeneficiarySelection'],
  [
    'a child’s frame, for somebody without children',
    { ...facts, frame: kids, forKid: true },
    'EyewearCheckoutBeneficiarySelection',
  ],
  [
    'no link to the public scheme',
    { ...facts, family: [blocked], eligibility: { problem: 'teletransmission_inactive' } },
    'EyewearCheckoutTT',
  ],
  [
    'no link to the public scheme, which a child doesn’t need',
    { ...facts, family: [blocked, child], eligibility: { problem: 'teletransmission_inactive' } },
    'EyewearCheckoutTT',
  ],
  [
    'only a daughter of 17 may order',
    { ...facts, family: [blocked, child], grownUpIds: [1, 3] },
    'EyewearCheckoutBeneficiarySelection',
  ],
  ['a proof is missing', portability('2026-08-01', 'missing'), 'EyewearCheckoutAni'],
  ['a proof is being checked', portability('2026-08-01', 'justification_provided'), 'EyewearCheckoutAni'],
  ['portability has begun this month', portability('2026-12-01', 'missing'), 'EyewearCheckoutAniFirstMonth'],
  [
    'only the holder can send the first proof',
    { ...portability('2026-12-01', 'missing'), memberId: 2 },
    'EyewearCheckoutAni',
  ],
  [
    'its proof is sent',
    portability('2026-12-01', 'justification_provided'),
    'EyewearCheckoutBlueFilterOption',
  ],
  ['no proof is needed', portability('2026-08-01', null), 'EyewearCheckoutBlueFilterOption'],
  ['portability is to come', portability('2027-01-01', 'missing'), 'EyewearCheckoutBlueFilterOption'],
])('an order begins: %s', (_, known, step) => {
  expect(firstStep(known)).toBe(step)
})

test('a frame leads past the steps that it has no use for', () => {
  const [adultsFrame, kidsFrame] = [adults, { ...kids, clipOnAvailable: true }]
  expect([adultsFrame, kids, kidsFrame].map(firstOption)).toEqual([
    'EyewearCheckoutBlueFilterOption',
    'EyewearCheckoutPrescription',
    'EyewearCheckoutClipOnOption',
  ])
  expect(afterCheck(adults, [])).toBe('EyewearCheckoutDelivery')
  expect(afterCheck(kids, [])).toBe('EyewearCheckoutPupillaryDistance')
  expect(afterCheck(kids, [{ type: 'date' }])).toBe('EyewearCheckoutPrescription')
  expect(afterProof({ ...facts, family: [blocked, partner] })).toBe('EyewearCheckoutBeneficiarySelection')
})

test('everybody is listed when nobody of the right age may order', () => {
  expect(wearersOf(kids, true, [blocked, child], [1])).toEqual([child])
  expect(wearersOf(kids, true, [blocked, person('child', false, 3)], [1])).toHaveLength(2)
  expect(wearersOf(adults, true, [me, child], [1])).toHaveLength(2)
})

test('a grown-up child isn’t passed over for a parent, and a small one isn’t offered an adult’s frame', () => {
  expect(wearersOf(adults, false, [me, child], [1, 3])).toEqual([me, child])
  expect(wearersOf(adults, false, [me, child], [1])).toEqual([me])
})
