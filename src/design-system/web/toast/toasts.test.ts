import { hideToast, shownToasts, showToast } from './toasts'

const ids = () => shownToasts().map(({ id }) => id)

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  hideToast()
  jest.useRealTimers()
})

test('the same words show once, until they have gone', () => {
  const [onHide, onClose] = [jest.fn(), jest.fn()]
  for (let press = 0; press < 2; press++) showToast({ message: 'Saved', onHide, onClose })
  showToast({ message: 'Sent', duration: null })
  expect(ids()).toEqual(['Saved', 'Sent'])
  jest.advanceTimersByTime(4000)
  expect(ids()).toEqual(['Sent'])
  expect([onHide.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0])

  showToast({ message: 'Saved' })
  expect(ids()).toEqual(['Sent', 'Saved'])
})

test('a toast that was hidden early takes no later one of its words with it', () => {
  showToast({ message: 'Saved' })
  hideToast('Saved')
  jest.advanceTimersByTime(3000)
  showToast({ message: 'Saved' })
  jest.advanceTimersByTime(3000)
  expect(ids()).toEqual(['Saved'])
})

test('rich messages have no words to compare', () => {
  const id = showToast({ message: ['Not ', 'sent'] })
  showToast({ message: ['Not ', 'sent'] })
  expect(ids()).toHaveLength(2)
  hideToast(id)
  expect(ids()).toHaveLength(1)
})
