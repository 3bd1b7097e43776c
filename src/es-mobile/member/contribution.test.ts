import { computeDependentContribution } from './contribution'

const pricing = { price: 100, participation: 100, dependentParticipation: 50, childrenParticipation: 25 }

test('each kind of person has the company’s share for that kind', () => {
  const kinds = ['primary', 'partner', 'child'] as const
  expect(kinds.map((kind) => computeDependentContribution(kind, pricing))).toEqual([0, 50, 75])
})

test('without a price no amount is made up', () => {
  expect(computeDependentContribution('child', { ...pricing, price: null })).toBeUndefined()
})
