import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import type { ReceivedMessage } from '@local-server/common/support'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { alerts } from '@/platform/alerts'
import { files } from '@/platform/files'
import { lockGate } from '@/platform/lockGate'
import { voiceRecorder } from '@/platform/voiceRecorder'
import { storage } from '@/foundation/storage'
import { rootNavigation } from '../navigation/rootNavigation'
import { attemptsReducer } from '../papers/sending/queue/attempts'
import { heldRequestShape } from '../papers/sending/queue/heldRequest'
import { AsyncContactForm } from './AsyncContactForm'
import { contactForm, subjectOfMessage } from './feature'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))

async function start(routes: object) {
  const app = testApp()
  await renderApp({
    ...app,
    store: {
      ...app.store,
      reducers: { ...app.store.reducers, fileUploads: attemptsReducer() },
      saved: { ...app.store.saved, fileUploads: [heldRequestShape] },
    },
    features: [app.features[0]!, contactForm, { when: 'always', routes }],
  })
}

async function open(props: Partial<ComponentProps<typeof AsyncContactForm>>) {
  await start({
    Landing: screenOf(() => <AsyncContactForm voiceMessageEnabled onClose={() => {}} {...props} />),
    Other: screenSaying('Other'),
  })
  await screen.findByText('Send my message', {}, slowly)
}

function recordFor(seconds: number) {
  const take = { cancel: jest.fn(), stop: async () => ({ uri: 'file:///voice.wav', seconds }) }
  jest.spyOn(voiceRecorder, 'record').mockResolvedValue(take)
  return take
}

test('a visitor gives an address and a subject, and is offered no recorder', async () => {
  await open({ initialMessage: 'Hello' })
  expect(screen.queryByText('Record a voice message')).toBeNull()
  await press('Send my message')
  expect(screen.getByText('Check the email address.')).toBeTruthy()

  fireEvent.changeText(screen.getByLabelText(/Your email/), ' zoe@example.test ')
  fireEvent.changeText(screen.getByLabelText(/Subject/), 'Sign-in')
  await press('Send my message')
  await screen.findByText('Your message has been sent', {}, slowly)
  const received = (await (await fetch('http://local/local/support')).json()) as ReceivedMessage[]
  expect(received).toMatchObject([
    { channel: 'email', email: 'zoe@example.test', subject: 'Sign-in', text: 'Hello' },
  ])
  expect(server.requests).toContain('POST /users/send_visitor_email_to_intercom')
})

test('the app’s own words don’t go out as a question without one', async () => {
  await open({ user: { id: 101 }, initialMessage: 'Hello, I have a question: ' })
  await press('Send my message')
  expect(screen.getByText('Write your message.')).toBeTruthy()
  expect(server.requests.filter((request) => request.startsWith('POST'))).toEqual([])
})

test('what a visitor could not send is gone with the end of the app', async () => {
  server.fault({ path: '/users/send_visitor_email_to_intercom', status: 503 })
  await open({ initialMessage: 'My hospital bill' })
  fireEvent.changeText(screen.getByLabelText(/Your email/), 'zoe@example.test')
  fireEvent.changeText(screen.getByLabelText(/Subject/), 'Sign-in')
  await press('Send my message')
  await screen.findByText(/may not have been sent/, {}, slowly)
  expect(storage.getString('testRoot')).toContain('hospital')
  screen.unmount()

  await open({})
  expect(storage.getString('testRoot')).not.toContain('hospital')
})

test('the next start tells of a message that the end of the app has cut short', async () => {
  const path = '/users/101/send_async_message_to_intercom'
  server.fault({ path, status: 503, times: 1 })
  await open({ user: { id: 101 }, initialMessage: 'My hospital bill' })
  await press('Send my message')
  await screen.findByText(/may not have been sent/, {}, slowly)
  screen.unmount()
  const onPhone = storage.getString('testRoot')!
  storage.setString('testRoot', onPhone.replace('"status":"failed"', '"status":"uploading"'))

  server.signIn(101)
  const show = jest.spyOn(alerts, 'show').mockImplementation(() => {})
  await start({ Dashboard: screenSaying('Dashboard') })
  await waitFor(() => expect(show).toHaveBeenCalledTimes(1), slowly)
  const { title, buttons } = show.mock.lastCall![0]
  expect(title).toBe('My hospital bill')
  await act(async () => buttons.at(-1)!.onPress?.())
  await screen.findByText('It has been sent.', {}, slowly)
  expect(storage.getString('testRoot')).not.toContain('hospital')
})

test('a take that is too short is deleted, and leaving frees the microphone', async () => {
  const remove = jest.spyOn(files, 'remove').mockResolvedValue()
  const take = recordFor(0.4)
  await open({ user: { id: 101 } })
  await press('Record a voice message')
  await press('Stop recording')
  expect(screen.getByText('This message is too short.')).toBeTruthy()
  expect(remove).toHaveBeenCalledWith('file:///voice.wav')

  await press('Record a voice message')
  screen.unmount()
  expect(take.cancel).toHaveBeenCalledTimes(1)
})

test('the recorder stops by itself at the longest length and keeps the message', async () => {
  recordFor(120)
  await open({ user: { id: 101 } })
  jest.useFakeTimers()
  await press('Record a voice message')
  for (let second = 0; second < 120; second++) await act(async () => jest.advanceTimersByTime(1000))
  jest.useRealTimers()
  expect(screen.getByText('Listen (2:00)')).toBeTruthy()
})

test.each<[string, begin: () => void, end: () => void]>([
  ['the lock', () => lockGate.setClosed(true), () => lockGate.setClosed(false)],
  ['another page', () => rootNavigation.navigate('Other'), () => rootNavigation.goBack()],
])('%s stops the recorder, and the message is kept', async (_, begin, end) => {
  recordFor(5)
  await open({ user: { id: 101 } })
  await press('Record a voice message')
  await act(async () => begin())
  act(end)
  expect(screen.getByText('Listen (0:05)')).toBeTruthy()
})

test('a refused microphone says what to do', async () => {
  jest.spyOn(voiceRecorder, 'record').mockResolvedValue(undefined)
  await open({ user: { id: 101 } })
  await press('Record a voice message')
  expect(screen.getByText(/allow Kivo to use the microphone/)).toBeTruthy()
})

test('a message about another claim is another message', async () => {
  type Props = { route: { params: { careContext: object } } }
  const load = screenOf(({ route }: Props) => (
    <AsyncContactForm {...route.params} user={{ id: 101 }} onClose={() => {}} />
  ))
  server.signIn(101)
  await start({
    Dashboard: screenSaying('Dashboard'),
    AsyncContactForm: { load, getId: subjectOfMessage },
  })
  await screen.findByText('Dashboard')
  const write = async (claim: number) => {
    const params = { careContext: { care_event_id: claim } }
    await act(async () => rootNavigation.navigate('AsyncContactForm', params))
    return screen.findByLabelText(/Your message/, {}, slowly)
  }
  fireEvent.changeText(await write(1), 'The first bill')
  expect((await write(2)).props.value).toBe('')
  expect((await write(1)).props.value).toBe('The first bill')
})
