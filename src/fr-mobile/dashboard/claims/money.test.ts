import { newCareEvent, type Story } from '@local-server/fr/claims/careEvent'
import { sampleCareEvents } from '@local-server/fr/claims/sampleCareEvents'
import { aCareEvent } from '@test/frClaims'
import type { CareEventStatus } from '@/api-sdk/fr/enums/careEvents'
import { startTexts, translator } from '@/foundation/texts'
import { getMoney } from '../../policy/claim/money'
import { getRowEnd } from '../../policy/claim/rowEnd'
import { getStage, type ClaimCase, type Stage } from '../../policy/claim/stage'
import type { FrTextKey } from '../../typed'
import { getCondensedSubtitle } from './careEventStatus'
import { getCareEventsRequiringAttention } from './careVisitRules'
import { asksForNothing, getMissingPaper } from './detail/alerts/alertRules'
import { claims } from './feature'

const t = translator<FrTextKey>()
const usual: ClaimCase = { tpPartial: true }
const claim = (story: Partial<Story> = {}, codeActe = 'G') =>
  newCareEvent(
    1,
    201,
    { label: 'Soin', emoji: '🩺', guarantee: '', codeActe },
    { on: -2, spent: 10_000, ...story },
  )

beforeAll(() => startTexts('en-FR', [claims.texts!]))

const PAID = ['€32.26', '€32.26 • Fully reimbursed']
const CLOSED = ['€19.36', '€12.90 left to pay']
const BLOCKED = ['Action needed', 'Reimbursement blocked']
const HELD = ['On hold', 'Reimbursement to come • €12.90']
const PROCESSED = ['In review', 'Being processed']

/** Of a claim of which Kivo has worked out 12.90 € and, as far as its sums say, paid nothing. */
const rows: Record<CareEventStatus, string[]> = {
  refunded: PAID,
  payment_in_process_at_the_bank: PAID,
  reimbursement_under_zero_for_user: PAID,
  no_refund: PAID,
  no_kivo_refund_tp: PAID,
  no_kivo_refund_livi: PAID,
  no_kivo_refund_100_percent_ss: PAID,
  no_kivo_refund_not_covered: PAID,
  no_kivo_refund_outside_of_covered_dates: PAID,
  no_kivo_refund_care_date_is_too_old: PAID,
  no_kivo_refund_already_refunded_by_ss_up_to_coverage: PAID,
  no_kivo_refund_limit_reached: PAID,
  no_kivo_refund_hors_parcours_de_soins: PAID,
  no_kivo_refund_covered_by_overpayment: PAID,
  cancelled: ['Cancelled', 'Cancelled'],
  member_said_no_payment: CLOSED,
  missing_iban_for_user: BLOCKED,
  blocked_iban_for_user: BLOCKED,
  benefits_suspended_for_direct_billing_contract: BLOCKED,
  benefits_suspended_for_contract: HELD,
  reimbursement_blocked_for_user: HELD,
  care_in_the_future: HELD,
  pending_pec: HELD,
  acknowledged_pec: HELD,
  payment_needs_review: HELD,
  stuck_on_payment: HELD,
  missing_info_notification_sent: BLOCKED,
  missing_info_notification_held: ['On hold', 'Being processed'],
  waiting_for_documents_processing: PROCESSED,
  unknown_status: PROCESSED,
  linked_care_acts_are_missing_info: ['On hold', 'Being processed'],
  waiting_for_linked_care_acts: PROCESSED,
  consolidation_needs_review: PROCESSED,
  stuck_after_consolidation: PROCESSED,
  coverage_computation_needs_review: PROCESSED,
  stuck_after_coverage_computation: PROCESSED,
  missing_document_to_prove_legit: BLOCKED,
  under_review_for_fraud_investigation: ['In review', ''],
  fraud_confirmed: ['Refused', ''],
}

test.each(Object.entries(rows) as [CareEventStatus, string[]][])(
  '%s: rows say %j, and the claim’s sums agree',
  (status, [end, line]) => {
    const careEvent = claim({ spent: 3226, secu: [3226, 60], kivo: 1290, status })
    expect(getRowEnd(careEvent, usual, t)).toMatchObject(
      end!.startsWith('€') ? { text: end } : { children: end },
    )
    const { alert = '', text } = getCondensedSubtitle(careEvent, { ...usual, withDate: false }, t)
    expect(alert + text).toBe(line)

    const stage = getStage(careEvent, usual)
    const { covered, leftover, percents } = getMoney(careEvent, stage)
    const isPaid = end === '€32.26'
    const unpaid = end === 'Cancelled' ? 0 : 1290
    expect([covered, leftover, percents.kivoPercent]).toEqual(isPaid ? [3226, 0, 40] : [1936, unpaid, 0])
    // A visit is marked where the claim itself calls for the member, or is refused.
    const needsMember = getCareEventsRequiringAttention([careEvent], usual).length > 0
    expect(needsMember).toBe(end === 'Action needed' || end === 'Refused')
    expect(needsMember && asksForNothing(stage)).toBe(false)
  },
)

test('of a status that is newer than the app, Kivo’s unpaid share isn’t the member’s to pay', () => {
  const line = (story: Partial<Story>) =>
    getCondensedSubtitle(
      claim({
        spent: 3226,
        secu: [3226, 60],
        kivo: 1290,
        status: 'a_new_status' as CareEventStatus,
        ...story,
      }),
      { ...usual, withDate: false },
      t,
    ).text
  expect([line({}), line({ transfer: [1, -1] })]).toEqual(['Being processed', PAID[1]])
  // Nothing is reimbursed yet, which only a claim whose processing has ended may call "left to pay".
  const underWay = { spent: 3226, secu: [3226, 60], kivo: 0 } satisfies Partial<Story>
  expect(line(underWay)).toBe('Being processed')
  expect(line({ ...underWay, left: { reason: 'not_covered' } })).toBe('€12.90 left to pay')
})

test.each(['pending_pec', 'care_in_the_future'] as const)(
  'while Kivo’s share isn’t worked out, a claim that is %s leaves nothing to pay for certain',
  (status) => {
    for (const spent of [70_000, 0]) {
      const careEvent = claim({ spent, status })
      expect(getMoney(careEvent, getStage(careEvent, usual)).awaited).toBe(spent)
      expect(getCondensedSubtitle(careEvent, { ...usual, withDate: false }, t).text).toBe('Being processed')
    }
  },
)

test.each([
  ['is newer than the app', 'a_new_status', 'unknown'],
  ['tells of a paper that another claim lacks', 'linked_care_acts_are_missing_info', 'linked'],
])(
  'a status that %s may ask for something: nobody reads that there is nothing to do',
  (_, status, expected) => {
    const stage = getStage(claim({ kivo: 1290, status: status as CareEventStatus }), usual)
    expect([stage, asksForNothing(stage)]).toEqual([expected, false])
  },
)

test('whoever pays for the contract can end its suspension, and not that of a company’s before or after it', () => {
  const suspended = { ...claim({ status: 'benefits_suspended_for_contract' }), careDate: '2026-04-01' }
  const needsMember = (...ownContracts: [startDate: string, endDate: string | null][]) =>
    getCareEventsRequiringAttention([suspended], {
      ...usual,
      ownContracts: ownContracts.map(([startDate, endDate]) => ({ startDate, endDate })),
    }).length > 0
  expect(needsMember(['2026-04-01', null])).toBe(true)
  expect(needsMember(['2025-04-01', '2026-04-01'])).toBe(true)
  expect(needsMember(['2025-04-01', '2026-03-31'], ['2026-04-02', null])).toBe(false)
})

test('one act that is paid doesn’t settle a claim for which a hospital’s bill is awaited', () => {
  const missing: Story['missing'] = ['pending_pec']
  const paid = { spent: 3226, secu: [3226, 60], kivo: 1290, transfer: [1, -1] } satisfies Partial<Story>
  const careEvent = claim({ ...paid, status: 'missing_info_notification_sent', missing })
  expect(getCondensedSubtitle(careEvent, { ...usual, withDate: false }, t).text).toBe('Being processed')
})

test('an archived claim calls for nobody', () => {
  const archived = { ...claim({ status: 'missing_info_notification_sent' }), isArchived: true }
  expect(getCondensedSubtitle(archived, { ...usual, withDate: false }, t)).not.toHaveProperty('alert')
})

test.each(sampleCareEvents())('the shares of claim $id add up to what it cost', (careEvent) => {
  const { covered, leftover, percents } = getMoney(careEvent, getStage(careEvent, usual))
  expect(covered + leftover).toBe(careEvent.totalSpentAmount)
  expect(Object.values(percents).reduce((sum, percent) => sum + percent)).toBe(100)
})

test.each([
  // Spent; paid by the public scheme, another insurer and Kivo; the server's total → covered, left, percents
  [10_000, 4000, 0, 3333, 0, [7333, 2667, 40, 0, 33, 27]],
  [200, 29, 0, 29, 0, [58, 142, 14, 0, 15, 71]],
  [1000, 900, 0, 300, 0, [1200, 0, 75, 0, 25, 0]],
  [0, 0, 0, 0, 0, [0, 0, 0, 0, 0, 100]],
  [10_000, 3112, 2555, 3333, 9000, [9000, 1000, 31, 26, 33, 10]],
  [10_000, 3112, 2555, 3333, null, [9000, 1000, 31, 26, 33, 10]],
  // The other insurer has left nothing to Kivo.
  [5000, 1750, 3250, 0, 5000, [5000, 0, 35, 65, 0, 0]],
])('%i spent; %i, %i and %i reimbursed', (spent, secu, other, kivo, totalCoveredAmount, expected) => {
  const careEvent = aCareEvent({
    totalSpentAmount: spent,
    totalReimbursedBySecu: secu,
    totalReimbursedByOtherInsurer: other,
    totalReimbursedByKivo: kivo,
    totalAmountPaidByKivo: kivo,
    totalCoveredAmount,
  })
  const { covered, leftover, percents } = getMoney(careEvent, 'paid')
  const { ssPercent, otherInsurerPercent, kivoPercent, leftoverPercent } = percents
  expect([covered, leftover, ssPercent, otherInsurerPercent, kivoPercent, leftoverPercent]).toEqual(expected)
})

test.each<[string, Partial<Story>, Stage]>([
  ['nothing was paid', {}, 'portabilityProof'],
  ['all was paid', { transfer: [1, -1] }, 'paid'],
  ['too much was paid', { transfer: [1, -1], overpaid: 500 }, 'paid'],
  ['an IBAN is missing', { status: 'missing_iban_for_user' }, 'iban'],
  [
    'a paper is missing too',
    { status: 'missing_info_notification_sent', missing: ['prescription'] },
    'missing',
  ],
])('in portability without its proof, when %s', (_, story, stage) => {
  const careEvent = claim({ secu: [10_000, 70], kivo: 3000, ...story })
  expect(getStage(careEvent, { ...usual, portabilityBlock: 'ani_missing_justifications' })).toBe(stage)
})

test.each([
  ['2026-03-31', undefined, 'portabilityProof'],
  ['2026-04-01', undefined, 'paid'],
  // That job has ended too.
  ['2026-03-31', 'ani_entry', 'portabilityProof'],
  ['2026-04-01', 'ani_entry', 'portabilityStart'],
] as const)(
  'since the next job, from April on, what was spent on %s (%s) is %s',
  (careDate, portabilityBlock, stage) => {
    const careEvent = { ...claim({ secu: [10_000, 70], kivo: 3000 }), careDate }
    const formerJob = { formerBlock: 'ani_missing_justifications', formerEnd: '2026-03-31' } as const
    expect(getStage(careEvent, { ...usual, portabilityBlock, ...formerJob })).toBe(stage)
  },
)

test.each([
  ['reimbursement_blocked_for_user', 'portabilityProof'],
  ['refunded', 'paid'],
] as const)(
  'after a former job without missing proofs, what was spent under it and is %s is %s',
  (status, stage) => {
    const careEvent = { ...claim({ secu: [10_000, 70], kivo: 3000, status }), careDate: '2026-03-31' }
    const blocked = { portabilityBlock: 'ani_missing_justifications', formerEnd: '2026-03-31' } as const
    expect(getStage(careEvent, { ...usual, ...blocked })).toBe(stage)
  },
)

test.each([
  ['once it has worked out its share', 'refunded', 3000, 'Reimbursement to come • €30'],
  [
    'before that, after a job whose end isn’t proved yet',
    'no_kivo_refund_outside_of_covered_dates',
    0,
    'Being processed',
  ],
] as const)(
  'while we check every proof of portability, Kivo’s share waits for nobody else: %s',
  (_, status, kivo, line) => {
    const careEvent = { ...claim({ secu: [10_000, 70], kivo, status }), careDate: '2026-04-02' }
    const block = 'beingChecked'
    const claimCase = { ...usual, portabilityBlock: block, unproven: { after: '2026-03-31', block } } as const
    expect(getRowEnd(careEvent, claimCase, t)).toMatchObject({ children: 'On hold' })
    expect(getCondensedSubtitle(careEvent, { ...claimCase, withDate: false }, t)).toEqual({ text: line })
    expect(asksForNothing(getStage(careEvent, claimCase))).toBe(true)
  },
)

const [held, asked] = ['missing_info_notification_held', 'missing_info_notification_sent'] as const

test.each<[Partial<Story>, string, boolean, Stage, string]>([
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
    { status: asked, missing: ['tp_partiel_requires_proof'], spent: 100_000 },
    'G',
    true,
    'missing',
    'invoice',
  ],
  [
    { status: asked, missing: ['tp_partiel_requires_proof', 'tp_partiel_auto_refund'] },
    'G',
    false,
    'missing',
    'invoice',
  ],
  // No paper answers these.
  [{ status: asked, missing: ['surco_suspicion'] }, 'G', true, 'otherInsurer', 'several'],
  [{ status: asked, missing: ['surco_suspicion', 'prescription'] }, 'G', true, 'missing', 'prescription'],
  [{ status: asked, missing: ['pending_pec', 'unpaid_pec'] }, 'G', true, 'hospital', 'several'],
])('%j (act %s, partial direct payment: %s) is %s, about: %s', (story, act, tpPartial, stage, paper) => {
  const careEvent = claim(story, act)
  expect([getStage(careEvent, { tpPartial }), getMissingPaper(careEvent)]).toEqual([stage, paper])
})
