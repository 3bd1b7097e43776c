import { balanceAmounts, nurseryAmounts } from './amounts'

test.each([
  // Limit, allowance, spent of it, spent of the salary; available, left of allowance, from salary, bar
  [
    [200, 110, 40, 10],
    [150, 70, 80, 0.25],
  ],
  [
    [200, 100, 120, 30],
    [50, 0, 50, 0.75],
  ],
  [
    [100, 0, 0, 150],
    [-50, 0, -50, 1.5],
  ],
  [
    [0, 0, 0, 0],
    [0, 0, 0, 0],
  ],
  [
    [0, 0, 0, 5],
    [-5, 0, -5, 1],
  ],
] as const)(
  'the balance %j gives %j',
  ([spendingLimit, totalAllowance, consumedAllowance, salary], expected) => {
    const balance = {
      benefitType: 'food',
      spendingLimit,
      totalAllowance,
      consumedAllowance,
      consumedSalarySacrifice: salary,
    }
    expect(Object.values(balanceAmounts(balance))).toEqual(expected)
  },
)

test.each([
  [400, 400],
  [900, 500],
  [undefined, 0],
])('an allowance of %s covers %s of the running nursery plans', (monthlyAllowance, fromAllowance) => {
  const installmentPlans = [
    { id: 1, status: 'active', monthlyAmount: 300 },
    { id: 2, status: 'not_started', monthlyAmount: 200 },
    { id: 3, status: 'canceled', monthlyAmount: 700 },
  ]
  expect(nurseryAmounts({ installmentPlans, monthlyAllowance }, '2027-03-01')).toEqual({
    monthlyPayments: 500,
    fromAllowance,
  })
})

test('next year’s plan for a child doesn’t add to this year’s, and that of a second child does', () => {
  const plan = { id: 1, status: 'active', monthlyAmount: 300, startDate: '2026-09-01', endDate: '2027-08-31' }
  const next = { ...plan, id: 2, status: 'not_started', startDate: '2027-09-01', endDate: '2028-08-31' }
  const sibling = { ...next, id: 3, startDate: '2027-01-01' }
  const on = (today: string, ...installmentPlans: (typeof plan)[]) =>
    nurseryAmounts({ installmentPlans }, today)
  // Nor is this year's sum paid until the end of next year's.
  expect(on('2027-03-01', plan, next)).toMatchObject({ monthlyPayments: 300, lastDay: undefined })
  expect(on('2027-03-01', plan, next, sibling).monthlyPayments).toBe(600)
  // The last day still counts, whatever the server calls the plan by then.
  expect(on('2027-08-31', plan)).toMatchObject({ monthlyPayments: 300, lastDay: '2027-08-31' })
  expect(on('2027-09-01', plan).monthlyPayments).toBe(0)
})
