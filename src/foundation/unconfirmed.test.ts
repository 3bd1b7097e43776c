/*
 * Notes facts, then lets a settling or the fake clock take them away, and reads them both by id
 * and as a list.
 */
import { act, renderHook } from '@testing-library/react-native'
import { unconfirmed, useUnconfirmed, useUnconfirmedOf } from './unconfirmed'

test('what was noted shows at once and in lists, until it is settled or a week has passed', () => {
  jest.useFakeTimers()
  const one = renderHook(() => useUnconfirmed('paid', 7))
  const all = renderHook(() => useUnconfirmedOf('paid'))
  act(() => {
    unconfirmed.note('paid', 7, 2250)
    unconfirmed.note('paid', 8, 100)
    unconfirmed.note('signed', 9)
  })
  expect([one.result.current, all.result.current]).toEqual([2250, { 7: 2250, 8: 100 }])

  act(() => unconfirmed.settle('paid', 8))
  expect(all.result.current).toEqual({ 7: 2250 })
  // Exactly seven days: an entry counts only while now is before `until`, so it is gone on this
  // very millisecond.
  jest.advanceTimersByTime(7 * 24 * 3600 * 1000)
  expect(unconfirmed.read('paid', 7)).toBeUndefined()
  // Time passing tells no subscriber, so the hook needs a render to notice.
  one.rerender(undefined)
  expect(one.result.current).toBeUndefined()

  act(() => {
    unconfirmed.note('paid', 8)
    unconfirmed.settleAll('paid')
  })
  expect(all.result.current).toEqual({})
})
