import type { AppStateStatus } from './appState'
import { device } from './device'
import { pedometer } from './pedometer'

const mockPhone = {} as {
  setState(state: AppStateStatus): void
  count(answer: { steps: number }): void
}
jest.mock('expo-sensors/build/Pedometer', () => ({
  watchStepCount: (listener: typeof mockPhone.count) => void (mockPhone.count = listener),
}))
jest.mock('./appState', () => ({
  appState: { onChange: (listener: typeof mockPhone.setState) => void (mockPhone.setState = listener) },
}))

test('what Android counts while the app is away belongs to a brisk walk, but not to the next day', async () => {
  jest.replaceProperty(device, 'os', 'android')
  jest.useFakeTimers()
  const at = (time: string) => new Date(`2026-01-14T${time}`)
  const countAt = (time: string, steps: number) => {
    jest.setSystemTime(at(time))
    mockPhone.count({ steps })
  }
  pedometer.watch(() => {})
  countAt('19:00', 100)
  jest.setSystemTime(at('20:00'))
  mockPhone.setState('background')
  countAt('23:00', 3100)

  expect(await pedometer.stepsBetween(at('19:30'), at('23:30'))).toBe(3000)
  expect(await pedometer.stepsBetween(at('21:00'), at('23:30'))).toBe(0)
  countAt('23:10', 3150)
  expect(await pedometer.stepsBetween(at('21:00'), at('23:30'))).toBe(50)
})
