import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { contactForm } from '@/shared/common-mobile/contact-form/feature'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { currentContact, startNewContact } from './conversation/contact'
import { helpAssistant } from './feature'

jest.mock('@/foundation/delay', () => ({ delay: () => Promise.resolve() }))

const server = withLocalServer()

test('a call-back carries the member’s words and the contact', async () => {
  server.signIn(101)
  await server.control('/fr/assistant/pace', { milliseconds: 0 })
  startNewContact({ entryPoint: 'help_center', followupChannels: ['email', 'callback'] })
  const call = { when: 'signedIn' as const, routes: { CallCareForm: screenSaying('Call') } }
  await renderApp(testApp([helpAssistant, contactForm, call]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('AutomatedAnswersScreen'))

  const question = 'Je voudrais parler à un conseiller'
  fireEvent.changeText(await screen.findByLabelText('Ask your question'), question)
  fireEvent.press(await screen.findByRole('button', { name: 'Send' }))
  fireEvent.press(await screen.findByRole('button', { name: 'By phone' }))
  fireEvent.press(await screen.findByRole('button', { name: /^Reach us/ }))

  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('CallCareForm'))
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({
    userId: '101',
    initialMessage: question,
    hasUserHotlineAccess: true,
    eligibilityReasons: ['reimbursement', 'hospitalization', 'other'],
    careContext: { automated_answer_context: { ai_assistant_contact_id: currentContact().id } },
  })
})
