import { act, renderHook } from '@testing-library/react-native'
import type { GamificationAchievement } from '@/api-sdk/content/gamification'
import { lockGate } from '@/platform/lockGate'
import { getBerriesWon, getCounterColors } from './berries'
import type { Reward } from './feature'
import { useCelebration } from './useCelebration'

test.each<[string, Reward[], number]>([
  ['each as often as it was earned', [{ code: 'invited', count: 3 }, { code: 'started' }], 350],
  ['a count of 0 is one', [{ code: 'started', count: 0 }], 50],
  [
    'its own points, even none',
    [
      { code: 'invited', points: 30 },
      { code: 'started', points: 0 },
    ],
    30,
  ],
  ['what the editors don’t know gives its own points alone', [{ code: 'x', points: 20 }, { code: 'y' }], 20],
  ['nothing', [], 0],
])('berries won: %s', (_, rewards, berries) => {
  const achievements = [
    { code: 'started', points: 50 },
    { code: 'invited', points: 100 },
  ] as GamificationAchievement[]
  expect(getBerriesWon(rewards, achievements)).toBe(berries)
})

test('the colour of a counter changes after 1, 3, 5 and 10', () => {
  const hues = [1, 2, 3, 4, 5, 6, 10, 11].map((count) => getCounterColors(count).text.replace(/[$\d]/g, ''))
  expect(hues).toEqual(['indigo', 'pink', 'pink', 'green', 'green', 'orange', 'orange', 'indigo'])
})

describe('a celebration', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => {
    jest.useRealTimers()
    lockGate.setClosed(false)
  })
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

  function celebrate(hasButton: boolean) {
    const [first, latest] = [jest.fn(), jest.fn()]
    const hook = renderHook(
      (onComplete: () => void) => useCelebration({ duration: 3000, hasButton, onComplete }),
      { initialProps: first },
    )
    pass(200)
    hook.rerender(latest)
    return { ...hook, first, latest }
  }

  test('ends once, by the newest callback, and then offers the way back', () => {
    const { result, first, latest } = celebrate(false)
    pass(3100)
    expect(latest).toHaveBeenCalledTimes(1)
    expect(result.current).toMatchObject({ isPlaying: true, isBackShown: false })
    act(() => result.current.finish())
    pass(10_000)
    expect(result.current.isBackShown).toBe(true)
    expect(latest).toHaveBeenCalledTimes(1)
    expect(first).not.toHaveBeenCalled()
  })

  test('with a button never ends by itself', () => {
    const { result, latest } = celebrate(true)
    pass(60_000)
    expect(latest).not.toHaveBeenCalled()
    act(() => result.current.finish())
    act(() => result.current.finish())
    expect(latest).toHaveBeenCalledTimes(1)
  })

  test('waits behind the lock, and is then seen in its whole length', () => {
    const { latest } = celebrate(false)
    pass(2000)
    act(() => lockGate.setClosed(true))
    pass(60_000)
    act(() => lockGate.setClosed(false))
    pass(3200)
    expect(latest).not.toHaveBeenCalled()
    pass(100)
    expect(latest).toHaveBeenCalledTimes(1)
  })
})
