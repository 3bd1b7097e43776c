import { AppState } from 'react-native'
import { appState } from './appState'

test('on a return, JavaScript forgets the former time zone before anybody else hears of it', () => {
  const years = new Set<number>()
  jest.spyOn(Date.prototype, 'getHours').mockImplementation(function (this: Date) {
    return years.add(this.getFullYear()).size
  })
  let yearsBefore = 0
  appState.onChange(() => (yearsBefore = years.size))
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active')
  // It remembers 32 stretches of dates.
  expect(yearsBefore).toBeGreaterThan(32)
})
