import { newCareEvent, type Story } from '@local-server/fr/claims/careEvent'
import { sampleCareEvents } from '@local-server/fr/claims/sampleCareEvents'
import type { ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import { getCareEventPaymentDetail } from '../paymentRules'
import { getMissingPaper, getStage } from './alerts/alertRules'
import {
  getCoveredSoFar,
  getKivoRows,
  getLeftoverShown,
  getPercentsShown,
  getSecuPayment,
  isFlatRateChargeAlone,
} from './breakdown/shares'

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
  const split = getCareEventPaymentDetail(careEvent)
  const isHeldBack = careEvent.publicStatus === 'reimbursement_blocked_for_user'
  const others =
    split.totalReimbursedBySecu +
    split.totalReimbursedByOtherInsurer +
    getLeftoverShown(careEvent, isHeldBack)
  expect(owed.reduce((sum, { amount }) => sum + amount, others)).toBe(careEvent.totalSpentAmount)
})

test('the public scheme’s payment is what didn’t go to the practitioner', () => {
  expect(getSecuPayment(claim({ secu: [3000, 70], direct: 'secu' }))).toBeUndefined()
  expect(
    getSecuPayment({ ...claim({ secu: [3000, 70] }), totalReimbursedBySecuThroughTp: 600 })?.amount,
  ).toBe(1500)
})

test('a missing justification shows Kivo’s share as left, until some of it is paid', () => {
  const story: Partial<Story> = { secu: [10_000, 70], kivo: 3000 }
  expect(getLeftoverShown(claim(story), true)).toBe(3000)
  expect(getPercentsShown(claim(story), true)).toMatchObject({ kivoPercent: 0, leftoverPercent: 30 })
  expect(getCoveredSoFar(claim(story), true)).toEqual({ amount: 7000, isFull: false })

  const paid = claim({ ...story, transfer: [1, -1] })
  expect(getLeftoverShown(paid, true)).toBe(0)
  expect(getCoveredSoFar(paid, false)).toEqual({ amount: 10_000, isFull: true })
})

test.each<[string, Partial<Story>, boolean]>([
  ['kept back by Social Security', { secu: [3000, 70, 200], kivo: 900 }, true],
  ['with another reason', { secu: [3000, 70], kivo: 700, left: { reason: 'above_guarantees' } }, false],
  ['of a care that Social Security doesn’t cover', { kivo: 2800 }, false],
])('is a leftover of 2 € %s the flat-rate charge?', (_, story, expected) => {
  expect(isFlatRateChargeAlone(claim({ spent: 3000, ...story }))).toBe(expected)
})

const [held, asked] = ['missing_info_notification_held', 'missing_info_notification_sent'] as const

test.each<[Partial<Story>, string, boolean, string, string]>([
  [{ status: held, missing: ['secu_decompte'], on: -7 }, 'G', true, 'awaited', 'secuDecompte'],
  [{ status: held, missing: ['secu_decompte'], on: -8 }, 'G', true, 'late', 'secuDecompte'],
  [{ status: held, missing: ['surco_mutuelle_decompte'] }, 'G', true, 'missing', 'surcoDecompte'],
  [
    { status: held, missing: ['prescription', 'health_professional_invoice'] },
    'PHN',
    true,
    'missing',
    'several',
  ],
  [{ status: asked, missing: ['tp_partiel_requires_proof'] }, 'G', true, 'confirmPayment', 'invoice'],
  [
    { status: asked, missing: ['tp_partiel_requires_proof', 'tp_partiel_auto_refund'] },
    'G',
    false,
    'missing',
    'invoice',
  ],
])('%j (act %s, partial direct payment: %s) is %s, about: %s', (story, act, tpPartial, stage, paper) => {
  const careEvent = claim(story, act)
  expect([getStage(careEvent, tpPartial), getMissingPaper(careEvent)]).toEqual([stage, paper])
})
