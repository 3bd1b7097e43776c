import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { Button } from '@/design-system'
import { lockGate } from '@/platform/lockGate'
import { supportChat } from '@/platform/supportChat'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Logger } from '@/foundation/logger'
import BeApp from '../BeApp'
import { useDisplayIntercom } from './useDisplayIntercom'

const server = withLocalServer()
const contexts = async () => (await fetch('http://local/local/be/support-contexts')).json()

function Ask() {
  const { displayIntercomConversationsList } = useDisplayIntercom()
  return <Button onPress={() => void displayIntercomConversationsList({ document_id: 3202 })}>Ask us</Button>
}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['takes it', {}, [{ userId: 2101, context: { document_id: 3202 } }]],
  ['refuses it', { status: 500 }, []],
  ['hangs', { hold: 'slow' }, []],
])(
  'two presses open the member’s chat once, after the context, when the server %s',
  async (_, fault, stored) => {
    jest.spyOn(Logger, 'warn').mockImplementation(() => {})
    jest.spyOn(supportChat, 'start').mockResolvedValue(true)
    const logIn = jest.spyOn(supportChat, 'logIn').mockResolvedValue(undefined)
    jest.spyOn(supportChat, 'updateUser').mockResolvedValue(undefined)
    const knownAtOpening: unknown[] = []
    jest
      .spyOn(supportChat, 'showConversations')
      .mockImplementation(async () => void knownAtOpening.push(await contexts()))
    server.signIn(2101)
    server.fault({ path: '*/intercom_message_context', ...fault })
    await renderApp({ ...BeApp, features: [...BeApp.features, { routes: { Ask: screenOf(Ask) } }] })
    await waitFor(() => expect(logIn).toHaveBeenCalledWith('2101', expect.any(String)))

    act(() => rootNavigation.navigate('Ask'))
    const ask = await screen.findByText('Ask us')
    fireEvent.press(ask)
    fireEvent.press(ask)
    await waitFor(() => expect(knownAtOpening).toEqual([stored]), { timeout: 5000 })
    await server.control('/release/slow')
  },
)

test('the chat stays shut when the app locks while the context is on its way', async () => {
  jest.spyOn(supportChat, 'start').mockResolvedValue(true)
  const show = jest.spyOn(supportChat, 'showConversations').mockResolvedValue(undefined)
  let asked: Promise<void> | undefined
  function AskAndTell() {
    const { displayIntercomConversationsList } = useDisplayIntercom()
    const onPress = () => void (asked = displayIntercomConversationsList({ document_id: 3202 }))
    return <Button onPress={onPress}>Ask us</Button>
  }
  server.signIn(2101)
  await renderApp({ ...BeApp, features: [...BeApp.features, { routes: { Ask: screenOf(AskAndTell) } }] })
  act(() => rootNavigation.navigate('Ask'))
  fireEvent.press(await screen.findByText('Ask us'))
  act(() => lockGate.setClosed(true))
  await act(async () => asked)
  expect(await contexts()).toHaveLength(1)
  expect(show).not.toHaveBeenCalled()
})
