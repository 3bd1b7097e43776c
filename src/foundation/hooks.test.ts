import { renderHook } from '@testing-library/react-native'
import { useInterval } from './hooks'

test('an interval keeps its rhythm across renders, calls the newest callback and ends with its component', () => {
  jest.useFakeTimers()
  const [first, second] = [jest.fn(), jest.fn()]
  const { rerender, unmount } = renderHook((tick: () => void) => useInterval(tick, 1000), {
    initialProps: first,
  })
  jest.advanceTimersByTime(900)
  rerender(second)
  jest.advanceTimersByTime(100)
  unmount()
  jest.advanceTimersByTime(5000)
  expect(first).not.toHaveBeenCalled()
  expect(second).toHaveBeenCalledTimes(1)
})
