import { newCareEvent, type Story } from '@local-server/fr/claims/careEvent'
import { sampleCareEvents } from '@local-server/fr/claims/sampleCareEvents'
import type { ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import { getMoney } from '../../../policy/claim/money'
import { getStage } from '../../../policy/claim/stage'
import { getKivoRows, getSecuPayment, isFlatRateChargeAlone } from './breakdown/shares'

const claim = (story: Partial<Story> = {}, codeActe = 'G') =>
  newCareEvent(
    1,
    201,
    { label: 'Soin', emoji: '🩺', guarantee: '', codeActe },
    { on: -2, spent: 10_000, ...story },
  )

const entry = (amount: number, marks: Partial<ReimbursementDetail> = {}) => ({
  amount,
  isOverReimbursed: false,
  isReimbursedByTp: false,
  isInduRecovery: false,
  ...marks,
})
const [DIRECT, OVERPAID, RECOVERY] = [
  { isReimbursedByTp: true },
  { isOverReimbursed: true },
  { isInduRecovery: true },
]

test.each([
  ['no entry', null, [0]],
  [
    'transfers are summed, after the direct payments',
    [entry(1), entry(20, DIRECT), entry(2), entry(30, DIRECT)],
    [20, 30, 3],
  ],
  ['recoveries alone', [entry(5, RECOVERY), entry(6, RECOVERY)], [0, 5, 6]],
  ['an overpayment alone', [entry(9, OVERPAID)], [9]],
  ['overpaid beats direct', [entry(5, RECOVERY), entry(9, { ...DIRECT, ...OVERPAID }), entry(1)], [1, 9, 5]],
])('Kivo’s rows: %s', (_, reimbursementDetails, amounts) => {
  expect(getKivoRows({ ...claim(), reimbursementDetails }).map(({ amount }) => amount)).toEqual(amounts)
})

test.each(sampleCareEvents())('the rows of claim $id add up to what it cost', (careEvent) => {
  const owed = getKivoRows(careEvent).filter(({ entries }) => !entries[0]?.isOverReimbursed)
  const { leftover } = getMoney(careEvent, getStage(careEvent, { tpPartial: true }))
  const others = careEvent.totalReimbursedBySecu + (careEvent.totalReimbursedByOtherInsurer ?? 0) + leftover
  expect(owed.reduce((sum, { amount }) => sum + amount, others)).toBe(careEvent.totalSpentAmount)
})

test('the public scheme’s payment is what didn’t go to the practitioner', () => {
  expect(getSecuPayment(claim({ secu: [3000, 70], direct: 'secu' }))).toBeUndefined()
  expect(
    getSecuPayment({ ...claim({ secu: [3000, 70] }), totalReimbursedBySecuThroughTp: 600 })?.amount,
  ).toBe(1500)
})

test.each<[string, number, Partial<Story>, boolean]>([
  ['kept back from a visit', 200, { secu: [3000, 70, 200], kivo: 900 }, true],
  ['kept back from five boxes of medicine', 500, { secu: [3000, 65, 500], kivo: 1050 }, true],
  ['that Kivo doesn’t cover', 900, { secu: [3000, 70] }, false],
  ['with another reason', 200, { secu: [3000, 70], kivo: 700, left: { reason: 'above_guarantees' } }, false],
  ['of a care that Social Security doesn’t cover', 200, { kivo: 2800 }, false],
])('is a leftover %s (%i) made of flat-rate charges?', (_, leftover, story, expected) => {
  expect(isFlatRateChargeAlone(claim({ spent: 3000, ...story }), leftover)).toBe(expected)
})
