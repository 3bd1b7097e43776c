import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const isAsked = () =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('ContactCare'), slowly)

test('a member whose account doesn’t open, or who finds no help page, still gets to a person', async () => {
  server.signIn(101)
  server.fault({ path: '*', method: 'GET', status: 503 })
  await renderApp(FrApp)
  await screen.findByText('We can’t open your account', {}, slowly)
  fireEvent.press(screen.getByText('Help'))
  await isAsked()

  act(() => rootNavigation.navigate('Help'))
  await screen.findByText('We can’t open this page', {}, slowly)
  fireEvent.press(screen.getByText('Contact us'))
  await isAsked()
})

test('whoever writes to us reads which mailbox the answer goes to', async () => {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('AsyncContactForm'))
  await screen.findByText(/^We’ll answer to camille\.moreau@example\.test/, {}, slowly)
})

test.each([
  ['SurcoSuccess', { beneficiaryFirstName: 'Zoé' }, { initialMessage: expect.stringContaining('Zoé') }],
  [
    'DocumentDeleteConfirmationModal',
    { documentId: 1208, callbacks: '' },
    {
      initialMessage: expect.stringContaining('by mistake'),
      careContext: expect.objectContaining({ document_id: 1208 }),
    },
  ],
])(
  'who can’t put a mistake right on "%s" writes to us, with what it is about',
  async (page, params, letter) => {
    server.signIn(101)
    await renderApp(FrApp)
    await screen.findByText('Profile', {}, slowly)
    act(() => rootNavigation.navigate(page, params))
    fireEvent.press(await screen.findByText('Write to us', {}, slowly))
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.params).toMatchObject(letter), slowly)
  },
)
