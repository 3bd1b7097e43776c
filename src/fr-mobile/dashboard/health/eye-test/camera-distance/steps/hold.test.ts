/*
 * Runs the hold hook on fake timers through a list of timed changes, and compares the moments at
 * which its action ran. Times count from the start of each case, and the hold lasts 1500 ms
 * throughout.
 */
import { renderHook } from '@testing-library/react-native'
import { useDoActionIfAssertedThroughoutTimeout } from './useDoActionIfAssertedThroughoutTimeout'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** `[at, isAsserted, disabled]`, in milliseconds. Gives the moments at which the action ran. */
function hold(changes: [at: number, isAsserted: boolean, disabled?: boolean][], leftAt = 20_000) {
  const start = Date.now()
  const ran: number[] = []
  // Mounted with a false condition, so no hold runs before the first listed change.
  const { rerender, unmount } = renderHook(useDoActionIfAssertedThroughoutTimeout, {
    initialProps: { isAsserted: false, disabled: false, timeout: 1500, action: () => {} },
  })
  for (const [at, isAsserted, disabled = false] of changes) {
    // The fake clock moves along with the timers, so this advances by just the gap: from 1000 to
    // 9000 it is 8000.
    jest.advanceTimersByTime(start + at - Date.now())
    rerender({ isAsserted, disabled, timeout: 1500, action: () => ran.push(Date.now() - start) })
  }
  jest.advanceTimersByTime(start + leftAt - Date.now())
  unmount()
  // A timer that outlived the view would fire here and add a moment to the result.
  jest.runAllTimers()
  return ran
}

test.each<[string, number[], Parameters<typeof hold>]>([
  [
    'acts once, however long it lasts',
    [1500],
    [
      [
        [0, true],
        [1000, true],
        [9000, true],
      ],
    ],
  ],
  [
    'begins anew after an interruption',
    [3000],
    [
      [
        [0, true],
        [1400, false],
        [1500, true],
      ],
    ],
  ],
  [
    'acts again after one',
    [1500, 4500],
    [
      [
        [0, true],
        [2000, false],
        [3000, true],
      ],
    ],
  ],
  [
    'is neither started nor ended while disabled',
    [1500],
    [
      [
        [0, true],
        [1000, false, true],
        [2000, true, true],
      ],
    ],
  ],
  ['ends with its view', [], [[[0, true]], 1400]],
])('a hold %s', (_case, moments, run) => expect(hold(...run)).toEqual(moments))
