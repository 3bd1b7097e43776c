import { getVariantForUser } from './getVariantForUser'

test.each([
  ['101', null, 'reward'],
  ['101', '', 'reward'],
  ['12', 'Atelier Lumen', 'team'],
  [12, 'Atelier Lumen', 'team'],
  [7, 'Atelier Lumen', 'reward'],
  ['7', 'Atelier Lumen', 'reward'],
  [5, 'Atelier Lumen', 'letsWalk'],
  [-5, 'Atelier Lumen', 'letsWalk'],
])('member %p of %p sees "%s"', (userId, accountName, variant) =>
  expect(getVariantForUser(userId, accountName)).toBe(variant),
)

test('without an id, chance decides among all three', () => {
  const random = jest.spyOn(Math, 'random')
  const drawn = [0, 0.5, 0.999].map((value) => {
    random.mockReturnValueOnce(value)
    return getVariantForUser(null, 'Atelier Lumen')
  })
  expect(drawn).toEqual(['team', 'reward', 'letsWalk'])
})
