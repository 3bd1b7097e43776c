import { day, dayOfMonth } from '@local-server/http'
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { Policy, PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import { canTakeOption, getOptionNews, getOptionStart } from '../../policy/policyOptions'
import {
  getChoice,
  getComparedLevels,
  getLastDay,
  getObstacle,
  hasLowerOption,
  type OptionOffer,
} from './choices'

const held = (fields: Partial<PolicyOptionContract>): PolicyOptionContract => ({
  id: 451,
  optionNumber: 1,
  startDate: '2023-01-01',
  ...fields,
})

function offerOf({
  type = 'primary',
  option = null,
  ...policy
}: Partial<Policy> & { type?: 'primary' | 'partner'; option?: PolicyOptionContract | null } = {}) {
  const options = [1000, 2000, 1500].map((primaryPrice) => ({
    priceRules: { primaryPrice, partnerPrice: 0, childPrice: 0 },
  }))
  return {
    member: { currentEnrollmentType: type, lastEnrollmentType: type },
    policy: { startDate: '2022-01-01', aniStartOn: null, isEnded: false, ...policy },
    settings: {
      availableFrom: '2022-01-01',
      hasOption: option !== null,
      policyOptionContract: option,
      contract: { options, numberOfOptions: options.length },
    } as PolicyOptionSettings,
  } as OptionOffer
}

test.each([
  ['no option', {}, [null, 1, 2, 3]],
  ['the cheapest', { option: held({}) }, [1, 2, 3]],
  ['the dearest', { option: held({ optionNumber: 2 }) }, [2]],
  ['the last but not the dearest', { option: held({ optionNumber: 3 }) }, [2, 3]],
  ['a partner’s account', { type: 'partner', option: held({}) }, []],
  ['portability', { aniStartOn: day(-3) }, []],
  ['portability before an option could begin', { aniStartOn: dayOfMonth(1) }, []],
  ['a policy that has ended', { isEnded: true }, []],
  ['a policy that ends this month', { endDate: dayOfMonth(1, 0) }, []],
  ['a policy that ends next month', { endDate: dayOfMonth(2, 0) }, [null, 1, 2, 3]],
] as const)('with %s, the table compares what can be had', (_, changes, levels) => {
  expect(getComparedLevels(offerOf(changes))).toEqual(levels)
})

test('an option that was taken can be looked at, a higher one replaces it, and an unknown one is nothing', () => {
  const coming = { optionNumber: 3, startDate: day(20) }
  const choices = (option: PolicyOptionContract | null) =>
    [0, 1, 2, 3, 4].map((number) => getChoice(offerOf({ option }), number))
  expect(choices(null)).toEqual([undefined, 'subscribe', 'subscribe', 'subscribe', undefined])
  expect(choices(held({ upgrade: coming }))).toEqual([undefined, 'held', 'upgrade', 'held', undefined])
})

test('nobody is offered an option whose price isn’t known, nor a lower one instead', () => {
  const offer = offerOf({ option: held({ optionNumber: 2 }) })
  const choices = [2, 3].map((unpriced) => {
    const options = offer.settings.contract.options.map((one, index) =>
      index + 1 === unpriced ? { ...one, priceRules: null } : one,
    )
    const contract = { ...offer.settings.contract, options }
    return getComparedLevels({ ...offer, settings: { ...offer.settings, contract } })
  })
  expect(choices).toEqual([[2], [2]])
})

test.each([
  ['the cheapest', {}, false],
  ['the dearest', { optionNumber: 2 }, true],
  ['the cheapest, soon the dearest', { upgrade: { optionNumber: 2, startDate: dayOfMonth(1) } }, true],
  ['the dearest, which can still be given up', { optionNumber: 2, startDate: dayOfMonth(1) }, false],
])('whoever holds %s must write to us for a lower one: %s', (_, option, expected) => {
  expect(hasLowerOption(offerOf({ option: held(option) }))).toBe(expected)
})

test('whoever can take an option soon reads so, until that day', () => {
  const obstacleFrom = (availableFrom: string) => {
    const offer = offerOf()
    return getObstacle({ ...offer, settings: { ...offer.settings, availableFrom } })
  }
  expect([obstacleFrom(day(1)), obstacleFrom(day())]).toEqual(['notYet', 'notNow'])
})

test('after portability, nobody reads that the cover goes on', () => {
  const obstacles = [{}, { endDate: day(-1) }].map((end) =>
    getObstacle(offerOf({ id: 401, aniStartOn: day(-60), ...end })),
  )
  expect(obstacles).toEqual(['portability', 'notNow'])
})

test('nothing can be chosen while a signature is being confirmed', () => {
  const waiting = { ...offerOf(), isAwaited: true }
  expect([getComparedLevels(waiting), getObstacle(waiting)]).toEqual([[], 'awaited'])
})

test.each([
  ['2022-01-01', '2022-01-01', dayOfMonth(1)],
  [day(), '2022-01-01', day()],
  [day(40), '2022-01-01', day(40)],
  [dayOfMonth(1, 15), dayOfMonth(2), dayOfMonth(2)],
  [dayOfMonth(1), dayOfMonth(1, 15), dayOfMonth(2)],
])('with a policy from %s and options from %s, one begins on %s', (startDate, availableFrom, start) => {
  const { policy, settings } = offerOf({ startDate })
  expect(getOptionStart(policy, { ...settings, availableFrom })).toBe(start)
})

test.each([
  ['a policy that runs on', true, {}],
  ['portability in two months', true, { aniStartOn: dayOfMonth(2) }],
  ['portability next month', false, { aniStartOn: dayOfMonth(1) }],
  ['portability', false, { aniStartOn: day(-3) }],
  ['a policy that ends this month', false, { endDate: dayOfMonth(1, 0) }],
  ['a policy that has ended', false, { isEnded: true }],
])('with %s, an option can be taken or ended: %s', (_, expected, changes) => {
  const { policy, settings } = offerOf({ ...changes, option: held({}) })
  expect(canTakeOption(policy, settings)).toBe(expected)
})

test('an option that is ended lasts until the end of the month, and one that has not begun never begins', () => {
  expect([held({}), held({ startDate: day(1) })].map(getLastDay)).toEqual([dayOfMonth(1, 0), undefined])
})

test.each([
  ['an option that has yet to begin', { startDate: dayOfMonth(1) }, 'neverStarts'],
  ['a higher one', { upgrade: { optionNumber: 2, startDate: dayOfMonth(1) } }, 'endsWithCover'],
])('%s doesn’t begin once the cover ends before its first day', (_, option, news) => {
  const endDate = dayOfMonth(1, 0)
  expect(getOptionNews(held(option), offerOf({ endDate }).policy)).toEqual({ news, on: endDate })
})

test.each([
  ['a cover whose end is known', { endDate: day(3) }, { news: 'endsWithCover', on: day(3) }],
  ['a cover that is over', { endDate: day(-3) }, undefined],
  ['a cover that runs on', {}, undefined],
])('an option that nobody has ended, under %s', (_, policy, news) => {
  expect(getOptionNews(held({}), offerOf(policy).policy)).toEqual(news)
})

test.each([
  [null, { news: 'ends', on: dayOfMonth(2, 0) }],
  [dayOfMonth(1, 0), { news: 'endsWithCover', on: dayOfMonth(1, 0) }],
])('an option never outlasts the cover, whose last day is %s', (endDate, news) => {
  expect(getOptionNews(held({ endDate: dayOfMonth(2, 0) }), offerOf({ endDate }).policy)).toEqual(news)
})
