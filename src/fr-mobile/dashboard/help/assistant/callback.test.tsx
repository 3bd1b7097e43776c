/*
 * Runs the assistant against a local server and checks which ways to reach support are offered
 * after a question. Each test signs in, sets the server's controls and begins a contact before the
 * app is rendered, then asks the same question through the screen. The first follows the call-back
 * as far as the parameters of the call form; the second expects a closed office to take the chat
 * away.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { currentContact, startNewContact } from './conversation/contact'
import { helpAssistant } from './feature'

// An answer pauses for THINKING_MS and yields between its pieces; here those pauses end at once.
jest.mock('@/foundation/delay', () => ({ delay: () => Promise.resolve() }))

const server = withLocalServer()

async function askFor(question: string) {
  act(() => rootNavigation.navigate('AutomatedAnswersScreen'))
  fireEvent.changeText(await screen.findByLabelText('Ask your question'), question)
  fireEvent.press(await screen.findByRole('button', { name: 'Send' }))
}

test('a call-back carries the member’s words and the contact', async () => {
  server.signIn(101)
  await server.control('/fr/assistant/pace', { milliseconds: 0 })
  startNewContact({ entryPoint: 'help_center', followupChannels: ['email', 'callback'] })
  const call = { when: 'signedIn' as const, routes: { CallCareForm: screenSaying('Call') } }
  await renderApp(testApp([helpAssistant, contactForm, call]))
  await screen.findByText('Dashboard')
  const question = 'Je voudrais parler à un conseiller'
  await askFor(question)
  fireEvent.press(await screen.findByRole('button', { name: 'By phone' }))
  fireEvent.press(await screen.findByRole('button', { name: /^Reach us/ }))

  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('CallCareForm'))
  // Only the listed properties are compared, so the route may carry more. The contact's id is read
  // here, at the end, because the server names a contact only once it answers.
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({
    userId: '101',
    initialMessage: question,
    hasUserHotlineAccess: true,
    eligibilityReasons: ['reimbursement', 'hospitalization', 'other'],
    careContext: { automated_answer_context: { ai_assistant_contact_id: currentContact().id } },
  })
})

test('nobody is put through to a chat that is closed for the night', async () => {
  server.signIn(101)
  await server.control('/fr/assistant/pace', { milliseconds: 0 })
  await server.control('/support/status', { is_office_open: false })
  startNewContact({ entryPoint: 'help_center', followupChannels: ['email', 'chat'] })
  await renderApp(testApp([helpAssistant, contactForm]))
  await screen.findByText('Dashboard')
  await askFor('Je voudrais parler à un conseiller')
  // Shows that the choices are drawn. Without it, the next check could pass on a screen that has
  // no buttons yet.
  expect(await screen.findByRole('button', { name: 'By email' })).toBeOnTheScreen()
  await waitFor(() => expect(screen.queryByRole('button', { name: 'In the chat' })).toBeNull())
})
