import { act, renderHook } from '@testing-library/react-native'
import { useHoldBack } from './useHoldBack'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const open = (isAwaited: boolean) => renderHook(useHoldBack, { initialProps: isAwaited })

test('holds back until all has arrived, and never takes away what has shown', async () => {
  const { result, rerender } = await open(true)
  expect(result.current).toBe(true)
  await rerender(false)
  expect(result.current).toBe(false)
  await rerender(true)
  expect(result.current).toBe(false)
})

test('one slow answer doesn’t hold the rest back for long', async () => {
  const { result } = await open(true)
  await act(() => jest.advanceTimersByTime(2000))
  expect(result.current).toBe(false)
})
