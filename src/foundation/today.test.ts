/*
 * Moves a fake clock past midnight and checks which day each reader of the hook sees. The
 * `onReturn` mock catches the module's listener, so calling `comeBack` plays the member's return.
 * A hook must be mounted first, since the first reader registers that listener.
 */
import { act, renderHook } from '@testing-library/react-native'
import { appState } from '@/platform/appState'
import { useToday } from './today'

/**
 * Ten seconds before midnight. Days past the 31st roll over into February: 45 - 31 = 14, so
 * `lateOn(45)` is 14 February.
 */
const lateOn = (day: number) => new Date(2027, 0, day, 23, 59, 50)
let comeBack: () => void
let stopped: jest.Mock

beforeEach(() => {
  jest.useFakeTimers({ now: lateOn(31) })
  stopped = jest.fn()
  jest.spyOn(appState, 'onReturn').mockImplementation((listener) => {
    comeBack = () => listener(0)
    return stopped
  })
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('the day moves on at midnight, night after night, and on a return', () => {
  const readers = [renderHook(useToday), renderHook(useToday)]
  const shown = () => readers.map(({ result }) => result.current)
  expect(shown()).toEqual(['2027-01-31', '2027-01-31'])
  act(() => jest.advanceTimersByTime(10_000))
  expect(shown()).toEqual(['2027-02-01', '2027-02-01'])
  act(() => jest.advanceTimersByTime(24 * 3_600_000))
  expect(shown()).toEqual(['2027-02-02', '2027-02-02'])

  jest.setSystemTime(lateOn(45))
  act(comeBack)
  expect(shown()).toEqual(['2027-02-14', '2027-02-14'])
})

test('a device that slept over midnight catches up within a minute, and nobody left means no timer', () => {
  const { result, unmount } = renderHook(useToday)
  // A sleeping device's timers stand still while its clock goes on.
  jest.setSystemTime(new Date(2027, 1, 3, 8))
  // The timer was set for midnight, ten seconds away by the old clock, so it fires within this
  // minute and reads the new date.
  act(() => jest.advanceTimersByTime(60_000))
  expect(result.current).toBe('2027-02-03')
  unmount()
  expect(stopped).toHaveBeenCalledTimes(1)
  expect(jest.getTimerCount()).toBe(0)
})
