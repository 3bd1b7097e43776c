import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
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
