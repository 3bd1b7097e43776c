import { CommonActions, StackActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Keyboard } from 'react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { authHelpers, KivoFrApps, queryClient } from '@/api-sdk/core'
import { SourceAppId } from '@/api-sdk/clinic/enums'
import { hideToast } from '@/design-system/toast/toasts'
import { EncryptionProvider } from '@/encryption'
import { storage } from '@/foundation/storage'
import { passwordHashes } from '@/encryption/passwordHashes'
import { alerts } from '@/platform/alerts'
import type { ScreenProps } from '@/shared/common-mobile/app/feature'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { UNSENT_MESSAGES_KEY } from '@/shared/common-mobile/session/keptAtSignOut'
import { assistant } from '../assistant/feature'
import { ClinicConfigurationContext } from '../ClinicConfiguration'
import { conversationList } from '../conversation-list/feature'
import { UnsentNotice } from '../conversation-list/UnsentNotice'
import { conversationRoute } from '../conversationRoute'
import type { HostRoutes } from '../routes'
import { chatMessages } from '../messages/feature'
import { medicalTeam } from '../team/feature'
import { conversation } from './feature'
import { MedicalChatQuestionCommon } from './MedicalChatQuestionCommon'
import { outbox } from './outbox'

const server = withLocalServer()
const configuration = {
  app: KivoFrApps.KivoInsurance,
  urlScheme: 'test://',
  isOrientationEnabled: false,
  navigateToPrivacyPolicy() {},
}

const mayWrite = jest.fn(async () => true)

function Conversation({ route }: ScreenProps<HostRoutes, 'MedicalConversation'>) {
  return (
    <MedicalChatQuestionCommon
      params={route.params}
      app={SourceAppId.KivoFr}
      isDoctorAIEnabled
      availableSuggestionCards={{}}
      hasConsent
      mayWrite={mayWrite}
      onCreated={(medicalConversationId) =>
        rootNavigation.dispatch({ ...CommonActions.setParams({ medicalConversationId }), source: route.key })
      }
      onAttach={() => {}}
      onRate={() => {}}
      onOpenNuo={() => {}}
    />
  )
}

const Conversations = () => (
  <UnsentNotice onOpen={(target) => rootNavigation.navigate('MedicalConversation', target)} />
)

async function start(params: HostRoutes['MedicalConversation']) {
  server.signIn(101)
  const routes = {
    MedicalConversation: conversationRoute(screenOf(Conversation)),
    Booking: screenSaying('Free slots'),
    Conversations: screenOf(Conversations),
  }
  const Provider = ({ children }: { children: React.ReactNode }) => (
    <EncryptionProvider>
      <ClinicConfigurationContext value={configuration}>{children}</ClinicConfigurationContext>
    </EncryptionProvider>
  )
  await renderApp(
    testApp([conversation, chatMessages, assistant, conversationList, { routes, texts: medicalTeam.texts }], {
      locales: ['en-FR'],
      Provider,
    }),
  )
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('MedicalConversation', params))
  return screen.findByPlaceholderText('Write your message')
}

async function answer(content: { body?: string; internalEncryptedBody?: string }) {
  const held = server.world.state(clinicConversations)
  held.add(held.byId('mc-1'), { authorType: 'medical_admin', authorId: 'ma-1', ...content })
  await act(() => queryClient.invalidateQueries())
}
const views = () => server.requests.filter((one) => one === 'PATCH /clinic/member_conversations/mc-1').length

test('an answer counts as read once the member can read it', async () => {
  await start({ medicalConversationId: 'mc-1' })
  await waitFor(() => expect(views()).toBe(1))

  act(() => rootNavigation.navigate('Booking'))
  await screen.findByText('Free slots')
  await answer({ body: 'Call me' })
  await screen.findAllByText('Call me', { includeHiddenElements: true } as object)
  expect(views()).toBe(1)
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(views()).toBe(2))

  // Sealed for a key that this phone doesn't have.
  await answer({ internalEncryptedBody: '{"ciphertext":"x"}' })
  await screen.findByText('This message can’t be decrypted at the moment.')
  expect(views()).toBe(2)
})

test('whoever follows a notification hears that the new answer couldn’t be fetched', async () => {
  await start({ medicalConversationId: 'mc-1' })
  await waitFor(() => expect(views()).toBe(1))
  server.fault({ path: '/clinic/member_conversations/mc-1', method: 'GET', status: 500 })
  await answer({ body: 'Call me' })
  await screen.findByText(/A message may be missing/)
  server.fault({ path: '/clinic/member_conversations/mc-1', method: 'GET', delay: 1 })
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  await screen.findByText('Call me')
  await waitFor(() => expect(screen.queryByText(/A message may be missing/)).toBeNull())
})

test('who has lost the key hears how to read the answers again', async () => {
  await passwordHashes.clear()
  await start({ medicalConversationId: 'mc-1' })
  await answer({ internalEncryptedBody: '{"ciphertext":"x"}' })
  await screen.findByText(/Log out, then log in again/)
  fireEvent.press(screen.getByRole('button', { name: 'Got it' }))
  await waitFor(() => expect(screen.queryByText(/Log out, then log in again/)).toBeNull())
})

test('nobody is sent to log out for a key that a sign-in can’t bring', async () => {
  server.fault({ path: '/encryption/key/algorithm', body: { algorithm: 'argon2id' } })
  await passwordHashes.clear()
  await start({ medicalConversationId: 'mc-1' })
  await answer({ internalEncryptedBody: '{"ciphertext":"x"}' })
  await screen.findByText('This message can’t be decrypted at the moment.')
  await waitFor(() => expect(server.requests).toContain('GET /encryption/key/algorithm'))
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  expect(screen.queryByText(/Log out, then log in again/)).toBeNull()
})

const keys = { id: 'encryption-user-101', user_public_key: 'a', device_public_key: 'b' }

test('who waits for a doctor to bring the keys back reads that the message returns by itself', async () => {
  server.fault({
    path: '/encryption/keys',
    method: 'GET',
    body: { ...keys, user_secret_recovery_requested: true },
  })
  await start({ medicalConversationId: 'mc-1' })
  await answer({ internalEncryptedBody: '{"ciphertext":"x"}' })
  await screen.findByText(/medical team will restore this message/)
})

test('who logs out to get the key back finds what they couldn’t send', async () => {
  await passwordHashes.clear()
  const target = { medicalConversationId: 'mc-1' }
  await start(target)
  const user = { _id: 'camille', authorType: 'user' } as const
  act(() => outbox.add({ _id: 'm-1', text: 'It hurts', createdAt: new Date(), error: true, user }, target))
  await answer({ internalEncryptedBody: '{"ciphertext":"x"}' })
  fireEvent.press(await screen.findByRole('button', { name: 'Log out' }))
  await screen.findByText(/log in here within 7 days/)
  expect(authHelpers.loggedIn()).toBe(false)
  expect(outbox.read('mc-1')).toMatchObject([{ text: 'It hurts' }])
})

test('a photo that has arrived shows once, though the server gives its message another id', async () => {
  const target = { medicalConversationId: 'mc-1' }
  const user = { _id: 'camille', authorType: 'user' } as const
  const file = { fileUri: 'photo.ienc', fileName: 'doc_1.jpg' }
  act(() => outbox.add({ _id: 'm-1', text: 'Your photo', createdAt: new Date(), user, file }, target))
  await start(target)
  await screen.findByText('Your photo')
  const held = server.world.state(clinicConversations)
  const attachments = [held.attach(file.fileName, 'image/jpeg', '{}')]
  held.add(held.byId('mc-1'), { authorType: 'user', authorId: 'cu-101', attachments })
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(screen.queryByText('Your photo')).toBeNull())
  expect(outbox.read('mc-1')).toEqual([])
})

test('a photo is deleted by the id that the server gives it, or else the member hears that it still stands', async () => {
  const target = { medicalConversationId: 'mc-1' }
  await start(target)
  await waitFor(() => expect(views()).toBe(1))
  const user = { _id: 'camille', authorType: 'user' } as const
  const file = { fileUri: 'photo.ienc', fileName: 'doc_1.jpg' }
  const photo = { _id: 'm-1', text: 'Your photo', createdAt: new Date(), user, file, received: true }
  const held = server.world.state(clinicConversations)
  const attachments = [held.attach(file.fileName, 'image/jpeg', '{}')]
  const { id } = held.add(held.byId('mc-1'), { authorType: 'user', authorId: 'cu-101', attachments })
  act(() => outbox.add(photo, target))
  const deletions = () => server.requests.filter((one) => one.startsWith('DELETE'))

  fireEvent.press(await screen.findByText('Your photo'))
  fireEvent.press(await screen.findByRole('button', { name: 'Delete' }))
  await screen.findByText('The message hasn’t been deleted. Try again.')
  expect(deletions()).toEqual([])

  fireEvent.press(screen.getByText('Your photo'))
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(outbox.read('mc-1')).toEqual([]))
  fireEvent.press(await screen.findByRole('button', { name: 'Delete' }))
  await waitFor(() => expect(deletions()).toEqual([`DELETE /clinic/member_conversation_parts/${id}`]))
})

test('a message that wasn’t sent can be deleted, after a question', async () => {
  const target = { medicalConversationId: 'mc-1' }
  const user = { _id: 'camille', authorType: 'user' } as const
  outbox.add({ _id: 'm-1', text: 'It hurts', createdAt: new Date(), error: true, user }, target)
  const question = jest.spyOn(alerts, 'show')
  await start(target)
  fireEvent.press(await screen.findByRole('button', { name: 'Delete' }))
  expect(outbox.read('mc-1')).toHaveLength(1)
  act(() => question.mock.lastCall?.[0].buttons?.at(-1)?.onPress?.())
  await waitFor(() => expect(screen.queryByText('It hurts')).toBeNull())
  expect(storage.getString(UNSENT_MESSAGES_KEY)).toBeNull()
})

test('a prepared question reaches a page that is already open, but replaces no words', async () => {
  const about = { specialty: 'dietetics' } as const
  const field = await start(about)
  act(() => rootNavigation.navigate('MedicalConversation', { ...about, defaultMessage: 'What may I eat?' }))
  await screen.findByDisplayValue('What may I eat?')
  fireEvent.changeText(field, 'My own words')
  act(() => rootNavigation.navigate('MedicalConversation', { ...about, defaultMessage: 'And drink?' }))
  await screen.findByDisplayValue('My own words')
})

test('who may not write keeps the words, and reads beside them that they weren’t sent', async () => {
  mayWrite.mockResolvedValueOnce(false)
  const field = await start({ medicalConversationId: 'mc-1' })
  fireEvent.changeText(field, 'It hurts more')
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
  fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  await screen.findByText('Your message hasn’t been sent.')
  fireEvent.changeText(await screen.findByDisplayValue('It hurts more'), 'It hurts')
  expect(screen.queryByText('Your message hasn’t been sent.')).toBeNull()
})

test('a member can write although the clinic’s profile doesn’t tell their id', async () => {
  server.fault({ path: '/clinic/clinic_user', body: { phone: '+33612345678' } })
  fireEvent.changeText(await start({ medicalConversationId: 'mc-1' }), 'It hurts more')
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
})

test('a conversation that a notification opens leaves what is being written in another one', async () => {
  fireEvent.changeText(await start({ specialty: 'dietetics' }), 'I have a long story')
  act(() => openAbove(rootNavigation, 'MedicalConversation', { medicalConversationId: 'mc-1' }))
  await waitFor(() => expect(screen.queryByDisplayValue('I have a long story')).toBeNull())
  act(() => rootNavigation.goBack())
  await screen.findByDisplayValue('I have a long story')
})

test('what is being written as a conversation begins is there when the member comes back', async () => {
  await passwordHashes.saveCurrent(async () => ({ current: new Uint8Array(32), legacy: new Uint8Array(32) }))
  const field = await start({ specialty: 'dietetics' })
  fireEvent.changeText(field, 'May I eat nuts?')
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
  fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  await screen.findByText('Received', {}, { timeout: 20_000 })
  fireEvent.changeText(field, 'And')
  act(() => rootNavigation.goBack())
  const { id } = server.world.state(clinicConversations).all().at(-1)!
  act(() => rootNavigation.navigate('MedicalConversation', { medicalConversationId: id }))
  await screen.findByDisplayValue('And')
})

test('a message that fails while something else is in front is told there, until the member is back', async () => {
  await passwordHashes.saveCurrent(async () => ({ current: new Uint8Array(32), legacy: new Uint8Array(32) }))
  fireEvent.changeText(await start({ medicalConversationId: 'mc-1' }), 'It hurts more')
  server.fault({ path: '/clinic/member_conversations/mc-1/reply', status: 422, hold: 'reply' })
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
  fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  const reply = 'POST /clinic/member_conversations/mc-1/reply'
  await waitFor(() => expect(server.requests).toContain(reply), { timeout: 20_000 })
  act(() => rootNavigation.navigate('Booking'))
  await server.control('/release/reply')
  await screen.findByRole('button', { name: 'Send again' })
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Send again' })).toBeNull())
  await screen.findByText('Not sent')
})

test.each([
  ['in a conversation', { medicalConversationId: 'mc-1' }],
  ['as the first of one', { specialty: 'dietetics' }],
] as const)(
  'what was written %s, sent in vain or not at all, is there when the member comes back',
  async (_, params) => {
    await passwordHashes.saveCurrent(async () => ({
      current: new Uint8Array(32),
      legacy: new Uint8Array(32),
    }))
    fireEvent.changeText(await start(params), 'It hurts more')
    server.fault({ path: '/clinic/member_conversations/**', method: 'POST', status: 422 })
    await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
    fireEvent.press(screen.getByRole('button', { name: 'Send' }))
    await screen.findByText('Not sent', {}, { timeout: 20_000 })
    fireEvent.changeText(screen.getByPlaceholderText('Write your message'), 'Since Monday')
    act(() => rootNavigation.goBack())
    await waitFor(() => expect(screen.queryByText('Not sent')).toBeNull())
    act(() => rootNavigation.navigate('MedicalConversation', params))
    await screen.findByText('Not sent')
    await screen.findByText('It hurts more')
    await screen.findByDisplayValue('Since Monday')
  },
)

test('a question that was sent after its page had closed isn’t in the next one', async () => {
  await passwordHashes.saveCurrent(async () => ({ current: new Uint8Array(32), legacy: new Uint8Array(32) }))
  fireEvent.changeText(await start({ specialty: 'dietetics' }), 'May I eat nuts?')
  const path = '/clinic/member_conversations/**'
  server.fault({ path, method: 'POST', status: 422, hold: 'question', times: 1 })
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
  fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  const isAsked = () => server.requests.some((one) => one.startsWith('POST /clinic/member_conversations'))
  await waitFor(() => expect(isAsked()).toBe(true), { timeout: 20_000 })
  act(() => rootNavigation.navigate('Booking'))
  await server.control('/release/question')
  const again = await screen.findByRole('button', { name: 'Send again' })
  const held = server.world.state(clinicConversations).all().length
  act(() => rootNavigation.dispatch(StackActions.popToTop()))
  fireEvent.press(again)
  await waitFor(() => expect(server.world.state(clinicConversations).all()).toHaveLength(held + 1))
  await waitFor(() => expect(queryClient.isMutating()).toBe(0))
  act(() => rootNavigation.navigate('MedicalConversation', { specialty: 'dietetics' }))
  await screen.findByPlaceholderText('Write your message')
  expect(screen.queryByText('May I eat nuts?')).toBeNull()
})

/** Sends as the first message, and leaves the page before the server has answered. */
async function askAndLeave(fault: { status?: number; cut?: 'after' }) {
  await passwordHashes.saveCurrent(async () => ({ current: new Uint8Array(32), legacy: new Uint8Array(32) }))
  fireEvent.changeText(await start({ specialty: 'dietetics' }), 'May I eat nuts?')
  server.fault({ path: '/clinic/member_conversations/**', method: 'POST', hold: 'question', ...fault })
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled())
  fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  const isAsked = () => server.requests.some((one) => one.startsWith('POST /clinic/member_conversations'))
  await waitFor(() => expect(isAsked()).toBe(true), { timeout: 20_000 })
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByText('May I eat nuts?')).toBeNull())
}
const comeBack = () => act(() => rootNavigation.navigate('MedicalConversation', { specialty: 'dietetics' }))

test('what fails after its page has closed is still there when its toast is gone', async () => {
  await askAndLeave({ status: 422 })
  await server.control('/release/question')
  await screen.findByRole('button', { name: 'Send again' })
  act(hideToast)
  act(() => rootNavigation.navigate('Conversations'))
  fireEvent.press(await screen.findByRole('button', { name: 'Open the message' }))
  await screen.findByText('May I eat nuts?')
  await screen.findByText('Not sent')
  act(() => rootNavigation.goBack())
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }))
  expect(screen.queryByRole('button', { name: 'Open the message' })).toBeNull()
  expect(storage.getString(UNSENT_MESSAGES_KEY)).toContain('May I eat nuts?')
})

test('who comes back while a question is on its way goes on in the conversation that it opens', async () => {
  await askAndLeave({})
  comeBack()
  await screen.findByText('Sending')
  await server.control('/release/question')
  await screen.findByText('Received')
  const { id } = server.world.state(clinicConversations).all().at(-1)!
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ medicalConversationId: id })
})

/** The server has the question, and the app takes it for unsent. */
async function loseAnswer() {
  await askAndLeave({ cut: 'after' })
  server.fault({ path: '/clinic/member_conversations/**', method: 'POST', cut: 'after', times: 1 })
  await server.control('/release/question')
  await screen.findByRole('button', { name: 'Send again' })
}

test('a question that arrived, although its answer was lost, is neither told as unsent nor in the next one', async () => {
  await loseAnswer()
  act(() => rootNavigation.navigate('Conversations'))
  await waitFor(() => expect(storage.getString(UNSENT_MESSAGES_KEY)).toBeNull())
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Send again' })).toBeNull())
  expect(screen.queryByRole('button', { name: 'Open the message' })).toBeNull()
  comeBack()
  await screen.findByPlaceholderText('Write your message')
  expect(screen.queryByText('May I eat nuts?')).toBeNull()
})

test('the page of a question that turns out to have arrived goes on in its conversation', async () => {
  await loseAnswer()
  comeBack()
  const { id } = server.world.state(clinicConversations).all().at(-1)!
  await waitFor(() =>
    expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ medicalConversationId: id }),
  )
})

test('what was written to a conversation that has been deleted since goes with it', async () => {
  const [_id, medicalConversationId] = ['late', 'mc-gone']
  const user = { _id: 'camille', authorType: 'user' } as const
  outbox.add({ _id, text: 'It hurts', createdAt: new Date(), error: true, user }, { medicalConversationId })
  await start({ specialty: 'dietetics' })
  act(() => rootNavigation.navigate('Conversations'))
  fireEvent.press(await screen.findByRole('button', { name: 'Open the message' }))
  await screen.findByText(/It has been deleted/)
  expect(storage.getString(UNSENT_MESSAGES_KEY)).toBeNull()
})

test('a prepared question that the member hasn’t touched gives way to the next one', async () => {
  const about = { specialty: 'pediatrics' } as const
  await start({ ...about, defaultMessage: 'What may she eat?' })
  await screen.findByDisplayValue('What may she eat?')
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByDisplayValue('What may she eat?')).toBeNull())
  act(() => rootNavigation.navigate('MedicalConversation', { ...about, defaultMessage: 'And drink?' }))
  await screen.findByDisplayValue('And drink?')
})

test('nobody begins a conversation in a specialty that the server doesn’t name', async () => {
  await start({ specialty: 'dietetics' })
  server.fault({
    path: '/clinic/medical_conversation_specialty_availabilities',
    body: [{ specialty: 'psychology', is_available: true }],
  })
  void queryClient.refetchQueries()
  await screen.findByText('This specialty isn’t available at the moment. In an emergency, call 112.')
  expect(screen.queryByPlaceholderText('Write your message')).toBeNull()
})

test('a conversation promises no answer while its specialty is closed', async () => {
  await start({ medicalConversationId: 'mc-1' })
  await screen.findByText(/^A doctor answers between/)
  await server.control('/clinic/specialties/general_medicine', { isAvailable: false })
  void queryClient.refetchQueries()
  await screen.findByText('This specialty isn’t available at the moment. In an emergency, call 112.')
  expect(screen.queryByText(/^A doctor answers between/)).toBeNull()
})

test('whoever wrote last before a doctor closed the conversation waits for no answer', async () => {
  const closed = /^This conversation is closed/
  await start({ medicalConversationId: 'mc-1' })
  await screen.findByText(/^A doctor answers between/)
  const held = server.world.state(clinicConversations)
  const one = held.byId('mc-1')
  one.hasBeenClosedByMedicalAdmin = true
  await act(() => queryClient.invalidateQueries())
  expect(screen.queryByText(closed)).toBeNull()
  held.add(one, { authorType: 'user', authorId: 'cu-101', body: 'May I take it?' })
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(closed)
  expect(screen.queryByText(/^A doctor answers between/)).toBeNull()
})

test('whoever would rather have a doctor can ask for one also without the assistant’s key', async () => {
  server.fault({ path: '/clinic/ai_public_key', status: 500 })
  server.fault({ path: '/clinic/member_conversations/call_nuo', body: {} })
  const held = server.world.state(clinicConversations)
  const question = { authorId: 'doctor_ai', body: 'Go on with me?' } as const
  held.add(held.byId('mc-1'), { authorType: 'ai', ...question })
  await start({ medicalConversationId: 'mc-1' })
  fireEvent.press(await screen.findByRole('button', { name: 'No, wait for a doctor' }))
  await waitFor(() => expect(server.requests.join()).toContain('call_nuo'))
})

test.each([
  ['closes the keyboard', '', 1],
  ['leaves the keyboard to whoever is typing', 'It also hurts when I', 0],
])('the assistant’s question %s', async (_, typed, times) => {
  fireEvent.changeText(await start({ medicalConversationId: 'mc-1' }), typed)
  await waitFor(() => expect(views()).toBe(1))
  const close = jest.spyOn(Keyboard, 'dismiss').mockClear()
  const held = server.world.state(clinicConversations)
  held.add(held.byId('mc-1'), { authorType: 'ai', authorId: 'doctor_ai', body: 'Go on with me?' })
  await act(() => queryClient.invalidateQueries())
  await screen.findByRole('button', { name: 'No, wait for a doctor' })
  expect(close).toHaveBeenCalledTimes(times)
})
