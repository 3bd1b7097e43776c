import { act, render, screen } from '@testing-library/react-native'
import { startTexts } from '@/foundation/texts'
import { AvailabilityCountdownTag } from './AvailabilityCountdownTag'
import { programCards } from './feature'

beforeAll(() => startTexts('en', [programCards.texts!]))
afterEach(() => jest.useRealTimers())

const words = () => screen.getByText(/^Day/).props.children

test('a locked day counts down to midnight, then is open, and stays so', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 20) })
  render(<AvailabilityCountdownTag day={4} />)
  expect(words()).toBe('Day 4 in 04:00:00')

  jest.setSystemTime(new Date(2026, 2, 10, 23, 59, 59, 200))
  act(() => jest.advanceTimersByTime(500))
  expect(words()).toBe('Day 4 in 00:00:01')
  act(() => jest.advanceTimersByTime(500))
  expect(words()).toBe('Day 4 is open')

  jest.setSystemTime(new Date(2026, 2, 11, 8))
  act(() => jest.advanceTimersByTime(500))
  expect(words()).toBe('Day 4 is open')
})
