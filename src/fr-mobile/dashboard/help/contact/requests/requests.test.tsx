import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { currentContact, startNewContact } from '../../assistant/conversation/contact'
import { careContextOf } from '../../assistant/conversation/followUp'
import { helpAssistant } from '../../assistant/feature'
import { help } from '../../feature'
import { ContactUsLink } from '../../support-chat/ContactUsLink'
import { supportChat } from '../../support-chat/feature'
import { contact } from '../feature'
import { ActiveUserConversationAlert } from './ActiveUserConversationAlert'

jest.mock('@/foundation/delay', () => ({ delay: () => Promise.resolve() }))
jest.setTimeout(60_000)
const server = withLocalServer()
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0))

const routes = {
  Alert: screenOf(ActiveUserConversationAlert),
  Guarantee: screenOf(() => (
    <ContactUsLink page="coverage" actionTitle="About glasses" healthGuarantee={{ title: 'Lunettes' }} />
  )),
  Claim: screenOf(() => (
    <ContactUsLink page="care_event_details" actionTitle="About a claim" careEvent={{ id: 9017 }} />
  )),
  Payment: screenOf(() => <ContactUsLink page="payment" actionTitle="About a payment" />),
}

beforeEach(async () => {
  server.signIn(101)
  const none = {
    total_active_convos_sync: 0,
    total_active_convos_async: 0,
    total_active_callback_requests: 0,
  }
  server.fault({ path: '/care_conversation_context/get_total_active_convos_by_user', body: none })
  await server.control('/fr/assistant/pace', { milliseconds: 0 })
  await renderApp(testApp([help, helpAssistant, contact, supportChat, { routes }]))
  await screen.findByText('Dashboard')
})

async function ask(question: string) {
  fireEvent.changeText(await screen.findByLabelText('Ask your question', {}, { timeout: 20_000 }), question)
  await act(async () => fireEvent.press(await screen.findByRole('button', { name: 'Send' })))
  await waitFor(() => expect(currentContact().state.isBusy).toBe(false))
}

test.each(['Ma question tombe en panne tout de suite', 'Où est passée ma carte de tiers payant'])(
  'no request counts as open while support doesn’t have "%s"',
  async (question) => {
    startNewContact({ entryPoint: 'help_center', followupChannels: ['email', 'chat'] })
    act(() => rootNavigation.navigate('AutomatedAnswersScreen'))
    await ask(question)
    act(() => rootNavigation.navigate('Alert'))
    await screen.findByText('No adviser has your question yet')
    await settled()
    expect(screen.queryByText(/the same question twice/)).toBeNull()
  },
)

const timesAsked = () => server.requests.filter((line) => line.includes('is_user_eligible')).length

async function open(page: string, link: string) {
  const before = timesAsked()
  act(() => rootNavigation.navigate(page))
  const shown = await screen.findByText(link)
  // Until that is known, the link leads to a person.
  await waitFor(() => expect(timesAsked()).toBeGreaterThan(before))
  await settled()
  // The link itself hears of the answer a turn later.
  await act(() => new Promise((resolve) => setTimeout(resolve)))
  await act(async () => fireEvent.press(shown))
}

test('an adviser who takes over from the assistant knows which claim it is about', async () => {
  await open('Claim', 'About a claim')
  await screen.findByLabelText('Ask your question', {}, { timeout: 20_000 })
  expect(careContextOf(currentContact(), 101)).toMatchObject({
    page: 'care_event_details',
    care_event_id: 9017,
  })
})

test('who comes back from another page still asks about the first, and only the next question is about the other', async () => {
  await open('Claim', 'About a claim')
  await ask('Pourquoi ce soin est-il si mal remboursé')
  act(() => rootNavigation.navigate('Dashboard'))
  await open('Payment', 'About a payment')
  await act(async () => fireEvent.press(await screen.findByText('Continue with the assistant')))
  expect(careContextOf(currentContact(), 101)).toMatchObject({ care_event_id: 9017 })
  await act(async () => fireEvent.press(await screen.findByText('Yes, thank you')))
  await act(async () => fireEvent.press(await screen.findByText('Ask another question')))
  await ask('Pourquoi ai-je été prélevé deux fois en mars')
  expect(careContextOf(currentContact(), 101)).toMatchObject({ page: 'payment' })
  expect(careContextOf(currentContact(), 101)).not.toHaveProperty('care_event_id')
})

test('a conversation whose record can’t be loaded isn’t forgotten', async () => {
  await open('Claim', 'About a claim')
  await ask('Pourquoi ce soin est-il si mal remboursé')
  const { messages } = currentContact().state
  act(() => rootNavigation.navigate('Dashboard'))
  server.fault({ path: `/automated_answer/${currentContact().id}`, status: 500 })
  await open('Payment', 'About a payment')
  await screen.findByText('Continue with the assistant')
  expect(currentContact().state.messages).toEqual(messages)
})

test('a question from another page goes out under that page', async () => {
  await open('Guarantee', 'About glasses')
  await ask('Mes lunettes de soleil sont-elles remboursées ici')
  act(() => rootNavigation.navigate('Dashboard'))
  await open('Payment', 'About a payment')
  await act(async () => fireEvent.press(await screen.findByText('Continue with the assistant')))
  await ask('Pourquoi ai-je été prélevé deux fois en mars')
  const [{ questions }] = await (await fetch('http://local/local/fr/assistant')).json()
  expect(questions[1].entry_point).toBe('payment')
  expect(questions[1].context.health_guarantee_title).toBeUndefined()
})
