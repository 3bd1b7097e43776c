import { act, renderHook, waitFor } from '@testing-library/react-native'
import { appState, type AppStateStatus } from '@/platform/appState'
import { device } from '@/platform/device'
import { stepCounter, type StepAuthorization } from '@/platform/stepCounter'
import { useIsMissing } from '../today/useIsMissing'
import { useTodaySteps, useTotalSteps } from './liveSteps'
import { useStepsCountDataAccessStatus } from './useStepsCountDataAccessStatus'

const read = jest.mocked(stepCounter.getStepCountFrom)
const appStates = jest.spyOn(appState, 'current').mockReturnValue('active')
const watchers = jest.spyOn(appState, 'onChange')

const signal = () => jest.mocked(stepCounter.detectStepCountChange).mock.lastCall![0]()
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
function goTo(state: AppStateStatus) {
  appStates.mockReturnValue(state)
  return act(async () => watchers.mock.calls.forEach(([tell]) => tell(state)))
}

beforeEach(() => {
  read.mockClear().mockResolvedValue(6240)
  appStates.mockReturnValue('active')
})
afterEach(() => jest.useRealTimers())

test('steps are read after a change, every twenty seconds at most, and never in the background', async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 14, 12) })
  const { result } = renderHook(useTodaySteps)
  await wait(60_000)
  expect(result.current).toBe(6240)
  expect(read).toHaveBeenCalledTimes(1)

  read.mockResolvedValue(7240.7)
  signal()
  signal()
  await wait(20_000)
  expect(result.current).toBe(7240)
  expect(read).toHaveBeenCalledTimes(2)

  await goTo('background')
  signal()
  await wait(60_000)
  expect(read).toHaveBeenCalledTimes(2)
  await goTo('active')
  expect(read).toHaveBeenCalledTimes(3)

  // A screen that opens now shows the last count at once.
  read.mockReturnValue(new Promise(() => {}))
  expect(renderHook(useTodaySteps).result.current).toBe(7240)
})

test('what the phone can’t tell is no 0, and a new day starts afresh', async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 14, 23, 59) })
  read.mockRejectedValue(new Error('No access'))
  const { result } = renderHook(useTodaySteps)
  await wait(0)
  expect(result.current).toBeNull()

  read.mockResolvedValue(0)
  await wait(70_000)
  expect(result.current).toBe(0)
  expect(read).toHaveBeenLastCalledWith(new Date(2026, 0, 15).toISOString(), expect.anything())
})

test('nothing is read of a walk that hasn’t begun, and no failure is told before the phone has answered', async () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook(
    ({ from }: { from?: Date }) => useIsMissing(useTotalSteps({ from })),
    { initialProps: {} },
  )
  await wait(0)
  expect(read).not.toHaveBeenCalled()

  read.mockImplementation(() => new Promise((answer) => setTimeout(() => answer(null), 1500)))
  rerender({ from: new Date(2026, 0, 1) })
  await wait(1400)
  expect(result.current).toBe(false)
  await wait(200)
  expect(result.current).toBe(true)
})

test.each<[StepAuthorization, number | null, string]>([
  ['granted', null, 'available'],
  ['denied', 100, 'not_available'],
  ['unknown', 100, 'unknown'],
  ['granted_or_denied', 100, 'available'],
  ['granted_or_denied', 0, 'not_available'],
  ['granted_or_denied', null, 'not_available'],
])('with access "%s" and %s steps since yesterday, steps are %s', async (status, steps, access) => {
  jest.replaceProperty(device, 'isEmulator', false)
  jest.mocked(stepCounter.authorizationStatus).mockResolvedValueOnce(status)
  read.mockResolvedValue(steps)
  const { result } = renderHook(useStepsCountDataAccessStatus)
  await act(async () => {})
  await waitFor(() => expect(result.current).toBe(access))
})

test('before the first step of a day an iPhone has no sum, which is 0 for whoever walked yesterday', async () => {
  jest.replaceProperty(device, 'isEmulator', false)
  const status = jest.mocked(stepCounter.authorizationStatus).mockResolvedValue('granted_or_denied')
  const midnight = new Date().setHours(0, 0, 0, 0)
  read.mockImplementation(async (from) => (Date.parse(from) < midnight ? 9812 : null))
  const { result } = renderHook(useTodaySteps)
  await waitFor(() => expect(result.current).toBe(0))

  read.mockResolvedValue(null)
  const { result: hidden } = renderHook(useTodaySteps)
  await waitFor(() => expect(hidden.current).toBeNull())
  status.mockResolvedValue('granted')
})
