import { act, renderHook } from '@testing-library/react-native'
import { appState, type AppStateStatus } from '@/platform/appState'
import { useStartCountdown } from './countdowns'

test('a walk begins once: after its countdown, or when the phone is put away, since no timer runs then', () => {
  jest.useFakeTimers()
  const listeners = new Set<(state: AppStateStatus) => void>()
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  })
  const putAway = () => act(() => listeners.forEach((tell) => tell('background')))
  const begin = jest.fn()

  renderHook(() => useStartCountdown(5, begin))
  act(() => jest.advanceTimersByTime(2000))
  expect(begin).not.toHaveBeenCalled()
  putAway()
  act(() => jest.advanceTimersByTime(5000))
  expect(begin).toHaveBeenCalledTimes(1)

  renderHook(() => useStartCountdown(5, begin))
  act(() => jest.advanceTimersByTime(5000))
  putAway()
  expect(begin).toHaveBeenCalledTimes(2)

  const { result } = renderHook(() => useStartCountdown(5, begin))
  act(() => result.current.stopCountdown())
  putAway()
  act(() => jest.advanceTimersByTime(5000))
  expect(begin).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
