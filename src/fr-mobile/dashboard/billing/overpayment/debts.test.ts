import type { OverpaymentEventPublic } from '@/api-sdk/fr/individual/overpayments'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import {
  balancesByPerson,
  debtSentences,
  debtsShownTo,
  getOverpaymentAmount,
  getOverpaymentsWithBalances,
  repaymentOf,
} from './debts'

const event = (fields: Partial<OverpaymentEventPublic>): OverpaymentEventPublic => ({
  type: 'overpaid_care_event',
  eventDate: '2026-03-01',
  overpaymentAmount: null,
  repaymentAmount: null,
  beneficiaryId: 212,
  ...fields,
})

test('events are sorted, and add up only for their own person', () => {
  const balances = [{ userId: 12, balance: -4200 }]
  const events = [
    event({ type: 'overpaid_cancelled_care_event', overpaymentAmount: 3000 }),
    event({ type: 'withheld_from_care_events', repaymentAmount: 500 }),
    event({ type: 'repayment_from_member', repaymentAmount: 1500 }),
    event({ eventDate: '2026-04-01', overpaymentAmount: 900, beneficiaryId: 999 }),
  ]
  const result = getOverpaymentsWithBalances(balances, events, [{ userId: 12, insuranceProfileId: 212 }])
  expect(result.allOverpaymentEvents).toEqual([...events].reverse())
  expect(result.claimBalancesWithDetail).toEqual([
    { ...balances[0], overpaidAmount: 3000, passiveRecoveredAmount: 500, activeRecoveredAmount: 1500 },
  ])
  expect([getOverpaymentAmount('12', balances), getOverpaymentAmount(13, balances)]).toEqual([4200, null])
})

test('a debt tells of a care: whoever keeps theirs private is shown to the holder alone, who pays for all', () => {
  const [holder, partner] = (['primary', 'partner'] as const).map(
    (type, index) => ({ type, userId: index + 1, insuranceProfileId: index + 1 }) as Beneficiary,
  )
  const family = [holder!, partner!]
  const shownTo = (reader: Beneficiary) => debtsShownTo(reader, family, [reader]).people
  expect([shownTo(holder!), shownTo(partner!)]).toEqual([family, [partner]])
})

test('a child who was taken off the policy and added again owes their debt once', () => {
  const [nadia, lou] = [
    { userId: 12, firstName: 'Nadia' },
    { userId: 13, firstName: 'Lou' },
  ]
  const balances = [lou, nadia].map(({ userId }) => ({ userId, balance: -4200 }))
  const shown = balancesByPerson(balances, [lou, nadia, { ...lou }], '12')
  expect(shown.map(({ firstName }) => firstName)).toEqual(['Nadia', 'Lou'])
})

test.each([
  [4000, 0, 0, 'overpaid'],
  [0, 0, 0, 'overpaid'],
  [5000, 0, 1000, 'passiveRecoveryDetails'],
  [5000, 1000, 0, 'activeRecoveryDetails'],
  [6000, 1000, 1000, 'activeAndPassiveRecoveryDetails'],
])('a debt of 4000 out of %i, %i repaid and %i withheld: %s', (overpaidAmount, active, passive, last) => {
  const detail = { overpaidAmount, activeRecoveredAmount: active, passiveRecoveredAmount: passive }
  expect([...debtSentences({ userId: 1, balance: -4000, ...detail })].pop()).toBe(last)
})

test.each([
  ['1', 100],
  ['19,99', 1999],
  [' 115.00 ', 11500],
  ['0,99', null],
  ['114', 11400],
  ['114,01', null],
  ['115,01', null],
  ['1,234', null],
  ['1e2', null],
  ['', null],
])('"%s" on a debt of 115 € pays %s', (typed, cents) => expect(repaymentOf(typed, 11500)).toBe(cents))
