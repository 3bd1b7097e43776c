/*
 * Follows the hook for one signed-in user through the three states that matter: shown, out of
 * date, and closed.
 */
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { act, waitFor } from '@testing-library/react-native'
import { useShowHideYourCaresAnnouncementIfNeeded } from './HideYourCaresAnnouncement'

const server = withLocalServer()
afterEach(() => jest.useRealTimers())

test('the announcement shows until its day has passed or it is closed', async () => {
  jest.useFakeTimers({ now: new Date('2024-06-30'), advanceTimers: true })
  const { result, rerender } = renderApiHook(server, useShowHideYourCaresAnnouncementIfNeeded, { as: 2101 })
  await waitFor(() => expect(result.current[0]).toBe(true))

  jest.setSystemTime(new Date('2024-07-02'))
  rerender({})
  expect(result.current[0]).toBe(false)

  // The day is valid again here, so the date no longer hides the announcement and closing has to.
  jest.setSystemTime(new Date('2024-06-30'))
  act(() => result.current[1]())
  expect(result.current[0]).toBe(false)
})
