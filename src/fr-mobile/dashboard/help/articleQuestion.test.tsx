/*
 * Walks through the app against a local server: signs in, opens an article, presses the negative
 * answer and checks that the contact form opens with the article in its context.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test('a question left open by an article reaches support with the article', async () => {
  server.signIn(101)
  await renderApp(FrApp)
  // Seeing a tab means that the navigator is mounted, which it must be before the test drives it
  // from outside.
  await screen.findByRole('tab', { name: 'Profile' }, slowly)
  const slug = 'quels-soins-ne-sont-pas-couverts'
  act(() => rootNavigation.navigate('HelpArticleV2', { slug }))
  fireEvent.press(await screen.findByRole('button', { name: /^No, I have/ }, slowly))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('AsyncContactForm'), slowly)
  // Other params are ignored by toMatchObject, so this pins the member, the slug and a part of the
  // message.
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({
    careContext: { user_id: 101, help_center_slugs: [slug] },
    initialMessage: expect.stringContaining('care isn’t covered'),
  })
})
