import type { GamificationAvatar, GamificationCharity } from '@/api-sdk/content/gamification'
import { avatarsForSale } from './avatars/avatarsForSale'
import { consolidateCharities, missingMinimum, progressOf } from './charities/charities'

const item = (code: string, points = 100) => ({ id: `st-${code}`, code, points })

test('nothing that is free or owned is for sale, and the cheapest comes first', () => {
  const offers = avatarsForSale({
    items: [
      item('lynx', 300),
      item('free'),
      item('unpriced'),
      item('owned'),
      item('unwritten', 200),
      item('heron', 200),
    ],
    datoAvatars: [
      { code: 'lynx', points: 300 },
      { code: 'free', points: 0 },
      { code: 'unpriced', points: null },
      { code: 'owned', points: 100 },
      { code: 'heron', points: 200 },
    ] as GamificationAvatar[],
    purchases: [{ item: { code: 'owned' } }],
  })
  expect(offers.map(({ item: { code }, datoAvatar }) => [code, datoAvatar?.code])).toEqual([
    ['unwritten', undefined],
    ['heron', 'heron'],
    ['lynx', 'lynx'],
  ])
})

test('only charities that both the editors and the store know, in the editors’ order', () => {
  const datoCharities = ['a', 'b', 'c'].map((code) => ({ code }) as GamificationCharity)
  const storeCharities = [item('c'), item('a'), item('x')]
  const codes = consolidateCharities({ datoCharities, storeCharities }).map(
    ({ datoCharity }) => datoCharity.code,
  )
  expect(codes).toEqual(['a', 'c'])
  expect(consolidateCharities({ datoCharities })).toEqual([])
})

test.each([
  [250, 1000, 0.25],
  [1500, 1000, 1],
  [250, 0, 0],
  [0, 0, 0],
])('%i berries of %i fill %f of the bar', (totalAmount, goal, progress) => {
  expect(progressOf({ goal }, { totalAmount })).toBe(progress)
})

test.each([
  [100, 100, undefined],
  [100, 99, 100],
  [50, 60, 100],
  [150, 120, 150],
])('a gift of %i from %i berries', (points, available, minimum) => {
  expect(missingMinimum({ points }, available)).toBe(minimum)
})
