import type { AppStateStatus } from './appState'
import { device } from './device'
import { pedometer } from './pedometer'

const mockPhone = {} as {
  setState(state: AppStateStatus): void
  count(answer: { steps: number }): void
}
jest.mock('expo-sensors/build/Pedometer', () => ({
  watchStepCount: (listener: typeof mockPhone.count) => void (mockPhone.count = listener),
  getPermissionsAsync: async () => ({ granted: false }),
}))
jest.mock('./appState', () => ({
  appState: { onChange: (listener: typeof mockPhone.setState) => void (mockPhone.setState = listener) },
}))

const at = (time: string) => new Date(`2026-01-14T${time}`)
const countAt = (time: string, steps: number) => {
  jest.setSystemTime(at(time))
  mockPhone.count({ steps })
}
const leaveAt = (time: string) => {
  jest.setSystemTime(at(time))
  mockPhone.setState('background')
}

beforeAll(() => {
  jest.replaceProperty(device, 'os', 'android')
  jest.useFakeTimers()
  pedometer.watch(() => {})
})

test('who hasn’t walked yet has no step, though Android begins to count at one', async () => {
  countAt('09:00', 1)
  expect(await pedometer.stepsBetween(at('00:00'), at('23:59'))).toBe(0)
})

test('a walk with the phone in the pocket counts, though Android tells of it after the end', async () => {
  leaveAt('10:00')
  jest.setSystemTime(at('10:10:10'))
  mockPhone.setState('active')
  const steps = pedometer.stepsBetween(at('10:00:01'), at('10:10:01'))
  countAt('10:10:11', 1151)
  expect(await steps).toBe(1150)
})

test('what Android counts while the app is away belongs to a brisk walk, but not to the next day', async () => {
  countAt('19:00', 2000)
  leaveAt('20:00')
  countAt('23:00', 5000)
  expect(await pedometer.stepsBetween(at('19:30'), at('23:30'))).toBe(3000)
  expect(await pedometer.stepsBetween(at('21:00'), at('23:30'))).toBe(0)
  countAt('23:10', 5050)
  expect(await pedometer.stepsBetween(at('21:00'), at('23:30'))).toBe(50)
})

test('a walk that only the phone’s records can tell of isn’t judged before they have caught up', async () => {
  // The first event of this run came at nine.
  jest.setSystemTime(at('08:54'))
  expect(await pedometer.mayLackSteps(at('08:40'), at('08:50'))).toBe(true)
  expect(await pedometer.mayLackSteps(at('08:39'), at('08:49'))).toBe(false)
  expect(await pedometer.mayLackSteps(at('10:00'), at('10:10'))).toBe(false)

  // An iPhone whose member keeps the sensor from the app.
  jest.replaceProperty(device, 'os', 'ios')
  expect(await pedometer.mayLackSteps(at('08:40'), at('08:50'))).toBe(true)
  expect(await pedometer.mayLackSteps(at('08:39'), at('08:49'))).toBe(false)
})
