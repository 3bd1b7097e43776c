/*
 * Adds up a primary member, a partner and a child; 125 is the total for all three.
 */
import { computeDependentsContribution } from './contribution'

test('a family pays what its members pay', () => {
  const pricing = { price: 100, participation: 100, dependentParticipation: 50, childrenParticipation: 25 }
  const family = (['primary', 'partner', 'child'] as const).map((type) => ({ type }))
  expect(computeDependentsContribution(family, pricing)).toBe(125)
})
