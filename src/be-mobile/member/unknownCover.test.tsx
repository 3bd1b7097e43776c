import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import BeApp from '../BeApp'

jest.setTimeout(90_000)
const server = withLocalServer()
const LOTTE = 2101
const COVER = '*/current_or_last_coverage'
const slowly = { timeout: 20_000 }
const RETRY = 'Try again'

async function startAt(route: string, params?: object) {
  server.signIn(LOTTE)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' }, slowly)
  act(() => rootNavigation.navigate(route, params))
}

test.each([
  [
    'a stay that was accepted',
    ['HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 }],
    'Declaration received',
    /This stay is covered|is covered from/,
    /^The last day of your cover is/,
  ],
  ['the profile', ['Profile', undefined], 'Insurance certificate', /Extend your family/, /^Cover ended/],
  [
    'the travel assistance',
    ['TravelAssistanceScreen', undefined],
    'Call the assistance',
    /is covered/,
    /\(Cover ended/,
  ],
] as const)(
  'while nobody knows whether the cover has ended, %s promises none, and asks again on a press',
  async (_, [route, params], shown, promise, end) => {
    await server.control(`/be/members/${LOTTE}/switches/ended-cover`)
    server.fault({ path: COVER, status: 500 })
    await startAt(route, params)
    await screen.findByText(shown, {}, slowly)
    const retry = (await screen.findAllByText(RETRY, {}, slowly)).at(-1)!
    expect(screen.queryByText(promise)).toBeNull()

    server.fault({ path: COVER, delay: 1 })
    fireEvent.press(retry)
    await waitFor(() => expect(screen.queryAllByText(end).length).toBeGreaterThan(0), slowly)
    expect(screen.queryByText(promise)).toBeNull()
  },
)

test('however late the answer on the cover is, an accepted stay never looks undecided', async () => {
  server.fault({ path: COVER, delay: 2500 })
  await startAt('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 })
  await screen.findByText('Declaration received', {}, slowly)
  expect(screen.getByText('This stay is covered.')).toBeOnTheScreen()
})

test('the way to a wider cover can be asked for again when the contract’s answer fails', async () => {
  server.fault({ path: '*/contract_info*', status: 500 })
  await startAt('Profile')
  const retry = await screen.findByText(RETRY, {}, slowly)
  server.fault({ path: '*/contract_info*', delay: 1 })
  fireEvent.press(retry)
  await screen.findByText(/^Extend your family/, {}, slowly)
})

test('at the pharmacy, the card’s number doesn’t wait for a late answer on the cover', async () => {
  server.fault({ path: `/users/${LOTTE}/health_coverage`, hold: 'cover' })
  await startAt('CardDetails', { userId: LOTTE })
  await screen.findByText('9041 7720 158', {}, slowly)
  expect(screen.queryByRole('tab', { name: 'Hospital' })).toBeNull()
  await act(() => server.control('/release/cover'))
  await screen.findByRole('tab', { name: 'Hospital' }, slowly)
})

test('abroad, the way to the assistance doesn’t wait for the answer on what is covered', async () => {
  server.fault({ path: '*/health_coverage', status: 500 })
  await startAt('CoverageSearch')
  fireEvent.press(await screen.findByText('Travel assistance', {}, slowly))
  await screen.findByText('Call the assistance', {}, slowly)
})
