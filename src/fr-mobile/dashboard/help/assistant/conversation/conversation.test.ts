import { act, waitFor } from '@testing-library/react-native'
import type { ReceivedMessage } from '@local-server/common/support'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { FollowupChannelType } from '@/api-sdk/fr/help/automatedAnswers'
import { files } from '@/platform/files'
import { addLogSink } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { chooseChannel, rateAnswer, restart, sendMessage } from './actions'
import { mayOpen } from './answering'
import { currentContact, startNewContact } from './contact'
import type { Services } from './turn'
import { useServices } from './useServices'

jest.mock('@/foundation/delay', () => ({ delay: () => Promise.resolve() }))

const server = withLocalServer()
const SEND = '/users/101/send_async_message_to_intercom'
const QUESTION = 'Où est passée ma carte de tiers payant'
const params = {
  entryPoint: 'help_center',
  followupChannels: Object.values(FollowupChannelType),
  careConversationContextPage: 'help_article_footer_contact',
}

const logs: string[] = []
addLogSink((...line) => logs.push(JSON.stringify(line)))

let run: (act: (services: Services) => Promise<void>) => Promise<void>

beforeEach(async () => {
  logs.length = 0
  startNewContact(params)
  await server.control('/fr/assistant/pace', { milliseconds: 0 })
  const { result } = renderApiHook(server, useServices, { as: 101 })
  run = (work) => act(() => work(result.current))
})

const received = async (): Promise<ReceivedMessage[]> => (await fetch('http://local/local/support')).json()
const state = () => currentContact().state
const said = () => state().messages.map(({ text }) => text)

test.each([
  ['', 'WriteMessageOrSelectSatisfaction'],
  ['remboursement', 'SelectSatisfaction'],
  ['conseiller', 'SelectFollowupChannel'],
  ['conseiller expliquer', 'WriteUnsatisfiedMessage'],
  ['panne', 'SelectFollowupChannel'],
  ['coupure', 'SelectFollowupChannel'],
])('the answer to %j leads to %s, and the question stays', async (word, step) => {
  await run((services) => sendMessage(services, `${QUESTION} ${word}`))
  expect(state()).toMatchObject({ step, isBusy: false })
  expect(said()[0]).toBe(`${QUESTION} ${word}`)
  expect(state().messages.some(({ isLoading, isPending }) => isLoading || isPending)).toBe(false)
  expect(logs.join()).not.toContain('tiers payant')
})

test('support gets the words and the photo once, although the answer to the first try is lost', async () => {
  const fileUri = await files.write('uploads', 'a.jpg', new Uint8Array(3))
  await run((services) => sendMessage(services, QUESTION, [{ fileUri, fileName: 'photo.jpg' }]))
  await run((services) => rateAnswer(services, false))
  await run((services) => sendMessage(services, 'Le délai'))
  server.fault({ path: SEND, cut: 'after', times: 1 })
  await run((services) => chooseChannel(services, 'email'))

  expect(state().step).toBe('SelectEndOrRestart')
  expect(await received()).toMatchObject([
    {
      channel: 'form',
      emailType: 'AUTOMATED_ANSWER',
      text: `${QUESTION}\r\nLe délai`, // a form's own line ends
      files: [{ field: 'photo.jpg' }],
      context: {
        user_id: 101,
        page: params.careConversationContextPage,
        automated_answer_context: { source: 'help_center', ai_assistant_contact_id: currentContact().id },
      },
    },
  ])
})

test('a question that the assistant never got isn’t repeated to support after a lost answer', async () => {
  server.fault({ path: '*/generate_answer', status: 400 })
  await run((services) => sendMessage(services, `${QUESTION} conseiller`))
  expect(currentContact().id).toBeNull()
  server.fault({ path: SEND, cut: 'after' })
  await run((services) => chooseChannel(services, 'email'))
  expect([state().step, (await received()).length]).toEqual(['SelectEndOrRestart', 1])
})

test.each([404, 503])('a record that answers %s keeps no question from support', async (status) => {
  await run((services) => sendMessage(services, QUESTION))
  server.fault({ path: '*/automated_answer/*', status })
  await run((services) => sendMessage(services, 'Et pour mon fils, comment faire'))
  for (let press = 0; press < 2; press++) await run((services) => chooseChannel(services, 'email'))
  expect(await received()).toHaveLength(1)
})

test('after a question that support has, the next one reaches it too', async () => {
  for (const subject of ['lunettes', 'hôpital']) {
    await run((services) => sendMessage(services, `${QUESTION} ${subject}`))
    await run((services) => rateAnswer(services, false))
    await run((services) => sendMessage(services, 'Le délai'))
    expect(state().step).toBe('SelectFollowupChannel')
    await run((services) => chooseChannel(services, 'email'))
    await run(restart)
  }
  expect((await received()).map(({ text }) => text)).toEqual([
    `${QUESTION} lunettes\r\nLe délai`,
    `${QUESTION} hôpital\r\nLe délai`,
  ])
})

test.each([
  ['email', [SEND], 3],
  ['callback', ['/callback/member_eligibility', '/users/101/phone_support'], 0],
] as const)(
  'nothing is promised while support can’t be reached by %s, and the member can choose again',
  async (channel, paths, attempts) => {
    await run((services) => sendMessage(services, `${QUESTION} conseiller`))
    const before = said()
    for (const path of paths) server.fault({ path, status: 503 })
    await run((services) => chooseChannel(services, channel))
    expect(server.requests.filter((request) => request === `POST ${SEND}`)).toHaveLength(attempts)
    expect([said(), state().step]).toEqual([before, 'SelectFollowupChannel'])
  },
)

test('a satisfied member’s question that support refuses to take doesn’t stay open', async () => {
  await run((services) => sendMessage(services, QUESTION))
  server.fault({ path: SEND, status: 400 })
  await run((services) => rateAnswer(services, true))
  await waitFor(() => expect(currentContact().id).toBeNull())
})

test('a short first question is answered without the server, also after a restart', async () => {
  await run((services) => sendMessage(services, 'Ma carte'))
  expect(storage.getString('AUTOMATED_ANSWER_INPUT_FROM_KEYBOARD')).toBe('Ma carte')
  await run((services) => sendMessage(services, 'Ma carte'))
  await run((services) => rateAnswer(services, true))
  await run(restart)
  const requests = server.requests.length
  await run((services) => sendMessage(services, 'Ma carte'))
  expect(server.requests).toHaveLength(requests)
  expect(state().step).toBe('WriteMessage')
})

test('a photo that came with a question that was too short goes with the whole one, and only once', async () => {
  const fileUri = await files.write('uploads', 'a.jpg', new Uint8Array(3))
  await run((services) => sendMessage(services, 'Ce devis', [{ fileUri, fileName: 'devis.jpg' }]))
  await run((services) => sendMessage(services, QUESTION))
  await run((services) => sendMessage(services, `${QUESTION} alors`))
  const [contact] = await (await fetch('http://local/local/fr/assistant')).json()
  expect(contact.questions).toMatchObject([{ files: ['devis.jpg'] }, { files: [] }])
})

test.each([
  ['a new contact', () => startNewContact(params)],
  ['a sign-out', forgetMember],
])('%s ends the answer under way, and nothing of it comes later', async (_, end) => {
  await server.control('/fr/assistant/pace', { stopsHalfway: true })
  let answer: Promise<void> | undefined
  await run(async (services) => {
    answer = sendMessage(services, QUESTION)
    while (!said().at(-1)?.startsWith('Votre carte')) await new Promise((resolve) => setTimeout(resolve, 5))
  })
  await act(async () => {
    await end()
    await server.control('/fr/assistant/pace', { stopsHalfway: false })
    await answer
  })
  expect(state()).toEqual({ messages: [], step: 'WriteMessage', isBusy: false })
})

test.each([
  ['InsuranceTab', undefined, true],
  ['MedicalChat', undefined, true],
  ['Dashboard', { screen: 'InsuranceTab', params: { subTab: 'documents' } }, true],
  ['LoginAs', undefined, false],
  ['PasswordReset', undefined, false],
  ['EmployeeOnboardingKnownSSNPassword', { ssn: '1' }, false],
  ['Dashboard', { screen: 'Dashboard', params: { screen: 'LoginAs' } }, false],
])('whether a card may open %s with %j: %s', (screenName, params, expected) => {
  expect(mayOpen(screenName, params)).toBe(expected)
})
