import { needsLook } from './statusInfo'

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString()

test.each([
  ['unpaid', 90, true],
  ['lost', 20, true],
  ['canceled_by_optician', 2, true],
  ['canceled_by_kivo', 60, false],
  ['canceled_by_user', 2, false],
  ['shipped', 2, false],
])('an order that is "%s", of %i days ago, needs a look: %s', (status, days, needs) =>
  expect(needsLook({ status, createdAt: daysAgo(days) })).toBe(needs),
)
