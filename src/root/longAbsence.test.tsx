import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { clearPersistedQueryClientStorage, queryClient } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { appState } from '@/platform/appState'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { countryApps } from './countryApps'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 30_000 }
const SAVED = '@KivoQuery:'
const MONTHS = 90 * 24 * 3600_000
const listen = jest.spyOn(appState, 'onChange')
const savedKeys = () => storage.keys(SAVED).join()

/** Leaves the app, which then saves the last answers too, and closes it. It finds all that it had saved, but older. */
function stayAway() {
  act(() => listen.mock.calls.forEach(([tell]) => tell('background')))
  const saved = storage.keys(SAVED).map((name) => [name, storage.getObject<unknown[]>(name)!] as const)
  screen.unmount()
  clearPersistedQueryClientStorage()
  for (const [name, [version, savedAt, ...rest]] of saved)
    storage.setObject(name, [version, Number(savedAt) - MONTHS, ...rest])
}

// What else a member's first screens load, such as a debt or an appointment, would pass for today's.
test.each([
  ['fr', 101, 'KivoCard', undefined, '2 86 11 69 123 045 61', 'careEventsPublic'],
  ['be', 2101, 'CardDetails', { userId: 2101 }, '9041 7720 158', 'useBalanceQuery'],
  ['es', 6101, 'Cards', undefined, '40 512 345 601', 'useGetUserBookingsQuery'],
] as const)(
  'in %s, after months without a line, the card shows and nothing else is taken for today’s',
  async (country, id, page, params, number, other) => {
    const app = (await countryApps[country]!()).default
    async function openCard() {
      await renderApp(app)
      await waitFor(() => expect(rootNavigation.getCurrentRoute()).toBeDefined(), slowly)
      await waitFor(() => expect(screen.queryAllByRole('tab')).not.toEqual([]), slowly)
      act(() => rootNavigation.navigate(page, params))
      await screen.findAllByText(number, {}, slowly)
    }
    server.signIn(id)
    await openCard()
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
    await waitFor(() => expect(savedKeys()).toContain(other), slowly)
    stayAway()
    server.offline = true
    await openCard()
    expect(savedKeys()).not.toContain(other)
  },
)
