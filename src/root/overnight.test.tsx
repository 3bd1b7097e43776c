import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { day } from '@local-server/http'
import { fakeDate } from '@test/fakeDate'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { parseDate } from '@/foundation/dates'
import { appState } from '@/platform/appState'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { countryApps } from './countryApps'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const returns = jest.spyOn(appState, 'onReturn')
afterEach(() => void jest.useRealTimers())

// Lotte's cover begins in 20 days, and is certified from that day on.
test.each([
  ['be', 2101, 'UserProfileAttestationSelector', 'Open the certificate', 'DocumentPreview'],
  ['es', 6101, 'AuthorizationHospitalizationDate', 'Continue', 'AuthorizationHospitalizationOvernight'],
] as const)(
  'in %s, the day that a page fills in is still right after a night',
  async (country, id, page, next, following) => {
    if (country === 'be') await server.control(`/be/members/${id}/switches/later-cover`)
    const evening = parseDate(day(19)).setHours(22)
    fakeDate(evening)
    server.signIn(id)
    await renderApp((await countryApps[country]!()).default)
    await waitFor(() => expect(screen.queryAllByRole('tab')).not.toEqual([]), slowly)
    act(() => rootNavigation.navigate(page, { userId: id }))
    await screen.findByText(next, {}, slowly)

    jest.setSystemTime(evening + 12 * 3_600_000)
    act(() => returns.mock.calls.forEach(([tell]) => tell(60_000)))
    fireEvent.press(screen.getByText(next))
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(following), slowly)
  },
)

test('a page that says that the cover is yet to start closes on its first day', async () => {
  const evening = parseDate(day(19)).setHours(22)
  const coverageStartDate = day(20)
  fakeDate(evening)
  server.signIn(6105)
  await renderApp((await countryApps.es!()).default)
  await waitFor(() => expect(screen.queryAllByRole('tab')).not.toEqual([]), slowly)
  act(() => rootNavigation.navigate('CoverageNotStarted', { coverageStartDate }))
  await screen.findAllByText('Your cover hasn’t started yet', {}, slowly)

  jest.setSystemTime(evening + 12 * 3_600_000)
  act(() => returns.mock.calls.forEach(([tell]) => tell(60_000)))
  await waitFor(() => expect(screen.queryAllByText('Your cover hasn’t started yet')).toEqual([]), slowly)
})
