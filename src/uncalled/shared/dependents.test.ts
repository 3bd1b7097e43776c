import { getDependentContributionInCents, getDependentEmojiFromEnrollmentType } from './dependents'

const pricing = (price: number) => ({
  participationSchema: 'cents',
  primaryPrice: price,
  primaryParticipation: 0,
  partnerPrice: price + 1,
  partnerParticipation: 0,
  childPrice: price + 2,
  childParticipation: 50,
})

test.each([
  ['primary', pricing(500), 1000],
  ['partner', pricing(500), 501],
  ['child', pricing(500), 251],
  ['primary', null, 0],
])('a %s pays by the contract that is theirs, in percent', (type, relatives, cents) => {
  expect(getDependentContributionInCents(type, pricing(1000), relatives)).toBe(cents)
})

test('without a gender, only a child has a picture of their own', () => {
  expect(['child', 'partner', null].map(getDependentEmojiFromEnrollmentType)).toEqual(['🐱', '🧑', '🧑'])
})
