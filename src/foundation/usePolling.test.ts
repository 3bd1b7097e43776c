/*
 * Takes `usePolling` through waiting, asking and giving up on fake timers, with an interval of
 * 5000 ms and two tries.
 */
import { act, renderHook } from '@testing-library/react-native'
import { usePolling } from './usePolling'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async advance lets the promise of `refetch` settle and the count rise, without which no
 * second timer would be set.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

test('asks only while it waits and nothing is being fetched, and gives up once', async () => {
  // The first request fails and must use up a try just like the second.
  const refetch = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({})
  const onGiveUp = jest.fn()
  const { rerender } = await renderHook(
    ({ isFetching, enabled }: { isFetching: boolean; enabled: boolean }) =>
      usePolling({ isFetching, refetch }, { interval: 5000, tries: 2, enabled, onGiveUp }),
    { initialProps: { isFetching: true, enabled: true } },
  )
  await wait(9000)
  await rerender({ isFetching: false, enabled: false })
  await wait(9000)
  expect(refetch).not.toHaveBeenCalled()

  await rerender({ isFetching: false, enabled: true })
  await wait(5000)
  expect(onGiveUp).not.toHaveBeenCalled()
  await wait(5000)
  // Longer than the interval, so a third request or a second giving up would show here.
  await wait(9000)
  expect(refetch).toHaveBeenCalledTimes(2)
  expect(onGiveUp).toHaveBeenCalledTimes(1)
})
