import { day } from '@local-server/http'
import { coverageHasEnded, coverageWillStart, noCoverage, notOnboarded } from './coverageStatus'
import { repayableBalances } from './debts'

const rules = { coverageWillStart, coverageHasEnded, noCoverage, notOnboarded }

test.each([
  ['starts tomorrow', day(1), null, true, ['coverageWillStart']],
  ['starts and ends today', day(0), day(0), true, []],
  ['ended yesterday', day(-90), day(-1), true, ['coverageHasEnded']],
  ['has no start', null, null, true, ['noCoverage']],
  ['was never onboarded', day(-90), null, false, ['noCoverage', 'notOnboarded']],
  [
    'would start tomorrow, if the enrolment were finished',
    day(1),
    null,
    false,
    ['noCoverage', 'notOnboarded'],
  ],
  ['has unreadable dates', 'soon', 'once', true, []],
])('a cover that %s', (_, coverageStartDate, coverageEndDate, isOnboarded, holding) => {
  const info = { coverageStartDate, coverageEndDate, isOnboarded }
  expect(Object.entries(rules).flatMap(([name, holds]) => (holds(info, day()) ? name : []))).toEqual(holding)
})

test('nothing is said of a cover that has not loaded', () =>
  expect(Object.values(rules).some((holds) => holds(undefined, day()))).toBe(false))

test('only a debt above 50 cents can be paid back', () => {
  const of = (balanceInCents: number) => ({
    userId: 1,
    userFirstName: 'Lotte',
    balanceInCents,
    balanceOverpaymentType: 'mixed',
    lastOverpaymentEvent: null,
  })
  const debts = repayableBalances({ ...of(-51), dependents: [200, 0, -50, -1860].map(of) })
  expect(debts.map(({ balanceInCents }) => balanceInCents)).toEqual([-51, -1860])
})
