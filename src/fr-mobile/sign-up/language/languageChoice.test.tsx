import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { currentLocale } from '@/foundation/texts'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { signUp } from '../feature'

const server = withLocalServer()

test.each([
  [undefined, true],
  [{ minimalVersion: true }, false],
])(
  'with %j the sheet has a title: %s. Signed out, the choice stays on the phone',
  async (params, hasTitle) => {
    await renderApp(testApp([signUp], { locales: ['en-FR', 'fr-FR'] }))
    await screen.findByText('Landing')
    act(() => rootNavigation.navigate('LanguageChoice', params))
    const french = await screen.findByRole('radio', { name: 'Français' })
    expect(Boolean(screen.queryByText('Choose your language'))).toBe(hasTitle)
    fireEvent.press(french)
    await waitFor(() => expect(currentLocale()).toBe('fr-FR'))
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Landing'))
    expect(server.requests.filter((request) => request.startsWith('PATCH'))).toEqual([])
  },
)

test('the insurer writes in the language that a member picks', async () => {
  server.signIn(101)
  const { user } = server.world.state(frMembers).byId(101)!
  user.lang = 'en'
  await renderApp(testApp([signUp], { locales: ['en-FR', 'fr-FR'] }))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('LanguageChoice'))
  fireEvent.press(await screen.findByRole('radio', { name: 'Français' }))
  await waitFor(() => expect(user.lang).toBe('fr'))
})
