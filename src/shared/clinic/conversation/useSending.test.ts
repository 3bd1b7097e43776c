import { act, waitFor } from '@testing-library/react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { held } from '@local-server/common/clinic/held'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { EncryptionProvider, useEncryptionKeys, useEncryptionPasswordHash } from '@/encryption'
import { encodeText } from '@/encryption/bytes'
import { passwordHashes } from '@/encryption/passwordHashes'
import { forgetMember } from '@/foundation/signOut'
import { files } from '@/platform/files'
import { useSendAttachment } from '../attachments/useSendAttachment'
import type { ConversationTarget } from '../routes'
import { outbox } from './outbox'
import { useSending } from './useSending'

const server = withLocalServer()
beforeEach(() => forgetMember())

const written = (_id: string, text: string) => ({
  _id,
  text,
  createdAt: new Date(),
  user: { _id: 'camille', authorType: 'user' as const },
})

async function openConversation(password = 'first', target: ConversationTarget = {}) {
  await server.control('/clinic/pace', { pace: 'still' })
  const fileUri = await files.write('cache', 'picked.jpg', encodeText('a rash'))
  const { result, unmount } = renderApiHook(
    server,
    () => ({
      ...useSending({
        specialty: 'dietetics',
        ...target,
        initialNote: 'Comes from the sleep programme',
        onCreated() {},
        onMissingKeys() {},
      }),
      sendPhoto: useSendAttachment({
        specialty: 'dietetics',
        ...target,
        fileUri,
        fileName: 'picked.jpg',
        mimeType: 'image/jpeg',
      }),
      ...useEncryptionPasswordHash(),
      ...useEncryptionKeys(),
    }),
    { as: 101, provider: EncryptionProvider },
  )
  await act(() => result.current.computeAndSavePasswordHash(password, 'phrase'))
  return { result, unmount }
}

test('a note for the doctors goes with the first message, and not with the second', async () => {
  const sent = jest.spyOn(globalThis, 'fetch')
  const { result } = await openConversation()

  const ids = [crypto.randomUUID(), crypto.randomUUID()] as const
  await act(() => result.current.onSend(written(ids[0], 'I can’t sleep')))
  await act(() => result.current.onSend(written(ids[1], 'Since Monday')))

  const conversations = server.world.state(clinicConversations).all()
  const created = conversations.find(({ parts }) => parts.some(({ id }) => id === ids[0]))!
  const { note, parts } = await held(server.world, created)
  expect(note).toBe('Comes from the sleep programme')
  expect(parts.map(({ text }) => text)).toEqual(['I can’t sleep', 'Since Monday'])
  const bodies = sent.mock.calls.map(([, request]) => String(request?.body))
  expect(bodies.filter((body) => body.includes('internal_encrypted_note'))).toHaveLength(1)
})

const isSealed = (uri: string) => uri.endsWith('.ienc')

test('what waits behind another message never leaves in the name of the next member', async () => {
  const { result } = await openConversation()
  const path = '/clinic/member_conversations/'
  server.fault({ path, hold: 'first' })
  server.requests = []
  const posts = () => server.requests.filter((request) => request === `POST ${path}`)
  await act(async () => {
    const first = result.current.onSend(written(crypto.randomUUID(), 'I can’t sleep'))
    const second = result.current.onSend(written(crypto.randomUUID(), 'Since Monday'))
    await waitFor(() => expect(posts()).toHaveLength(1))
    const photo = result.current.sendPhoto().catch(() => {})
    await waitFor(async () => expect((await files.list('cache')).some(isSealed)).toBe(true))
    server.signIn(151)
    await server.control('/release/first')
    await Promise.all([first, second, photo])
  })
  expect(posts()).toHaveLength(1)
})

test('what is written on two visits arrives in its order, and holds up no other conversation', async () => {
  const reply = '/clinic/member_conversations/mc-1/reply'
  const target = { medicalConversationId: 'mc-1' }
  const first = await openConversation('first', target)
  const second = await openConversation('first', target)
  const other = await openConversation()
  const write = ({ result }: typeof first, text: string) =>
    result.current.onSend(written(crypto.randomUUID(), text))
  server.fault({ path: reply, hold: 'first', times: 1 })
  await act(async () => {
    const sent = [write(first, 'It hurts')]
    await waitFor(() => expect(server.requests).toContain(`POST ${reply}`))
    sent.push(write(second, 'On the left'))
    await write(other, 'May I eat nuts?')
    await server.control('/release/first')
    await Promise.all(sent)
  })
  const { parts } = await held(server.world, server.world.state(clinicConversations).byId('mc-1'))
  expect(parts.slice(-2).map(({ text }) => text)).toEqual(['It hurts', 'On the left'])
})

test.each(['words', 'a photo'])(
  'text and photo share a conversation when the answer to %s was lost',
  async (first) => {
    const { result } = await openConversation()
    const all = () => server.world.state(clinicConversations).all()
    const before = all().length
    const write = () => result.current.onSend(written(crypto.randomUUID(), 'What is this?'))
    const sendPhoto = () => result.current.sendPhoto().catch(() => {})
    const steps = first === 'words' ? [write, sendPhoto] : [sendPhoto, write]
    server.fault({ path: '/clinic/member_conversations/', method: 'POST', cut: 'after', times: 2 })
    for (const step of steps) await act(async () => void (await step()))
    expect(
      all()
        .slice(before)
        .map(({ parts }) => parts.length),
    ).toEqual([2])
  },
)

test.each(['words', 'a photo'])('%s can begin a conversation whose id is a number', async (first) => {
  const { result } = await openConversation()
  server.fault({ path: '/clinic/member_conversations/', method: 'POST', body: { id: 42 } })
  const write = () => result.current.onSend(written(crypto.randomUUID(), 'May I eat nuts?'))
  await act(async () => void (await (first === 'words' ? write() : result.current.sendPhoto())))
  expect(outbox.read('42')).toMatchObject([{ received: true }])
})

test('words and a photo that leave at once share a conversation', async () => {
  const { result } = await openConversation()
  const all = () => server.world.state(clinicConversations).all()
  const before = all().length
  const write = () => result.current.onSend(written(crypto.randomUUID(), 'What is this?'))
  await act(() => Promise.all([result.current.sendPhoto(), write()]))
  expect(
    all()
      .slice(before)
      .map(({ parts }) => parts.length),
  ).toEqual([2])
})

test('a photo that had arrived all the same draws no later question into its conversation', async () => {
  const first = await openConversation()
  const all = () => server.world.state(clinicConversations).all()
  const before = all().length
  server.fault({ path: '/clinic/member_conversations/', method: 'POST', cut: 'after', times: 1 })
  for (const _try of [1, 2])
    await act(async () => void (await first.result.current.sendPhoto().catch(() => {})))
  first.unmount()
  const { result } = await openConversation()
  await act(() => result.current.onSend(written(crypto.randomUUID(), 'May I eat nuts?')))
  expect(
    all()
      .slice(before)
      .map(({ parts }) => parts.length),
  ).toEqual([1, 1])
})

test('what the last run of the app has sent without an answer is joined by the next message', async () => {
  const question = written(crypto.randomUUID(), 'May I eat nuts?')
  const all = () => server.world.state(clinicConversations).all()
  const before = all().length
  const lastRun = await openConversation()
  await act(() => lastRun.result.current.onSend(question))
  lastRun.unmount()

  outbox.forget([question])
  outbox.add({ ...question, error: true }, { specialty: 'dietetics', topic: 'nutrition' })
  const { result } = await openConversation('first', { topic: 'nutrition' })
  await act(() => result.current.onSend(written(crypto.randomUUID(), 'And fruit?')))
  expect(
    all()
      .slice(before)
      .map(({ parts }) => parts.length),
  ).toEqual([2])
})

test('a photo that failed, and is sent again after the words, joins them', async () => {
  const { result } = await openConversation()
  const all = () => server.world.state(clinicConversations).all()
  const before = all().length
  const sendPhoto = () => act(async () => void (await result.current.sendPhoto().catch(() => {})))
  server.fault({ path: '/clinic/member_conversations/', method: 'POST', status: 503, times: 1 })
  await sendPhoto()
  await act(() => result.current.onSend(written(crypto.randomUUID(), 'What is this?')))
  await sendPhoto()
  expect(
    all()
      .slice(before)
      .map(({ parts }) => parts.length),
  ).toEqual([2])
})

test('a photo that is sent again late takes no newer question into its conversation', async () => {
  const path = '/clinic/member_conversations/'
  const first = await openConversation()
  const sendPhoto = () => act(async () => void (await first.result.current.sendPhoto().catch(() => {})))
  server.fault({ path, method: 'POST', cut: 'after', times: 1 })
  await sendPhoto()
  await act(() => first.result.current.onSend(written(crypto.randomUUID(), 'What is this?')))

  const next = await openConversation()
  server.fault({ path, method: 'POST', status: 422, times: 1 })
  await act(() => next.result.current.onSend(written(crypto.randomUUID(), 'May I eat nuts?')))
  await sendPhoto()
  expect(next.result.current.localMessages).toMatchObject([{ text: 'May I eat nuts?', error: true }])
})

test.each(['before', 'after'] as const)(
  'a photo whose page was left, and whose line was cut %s the server had it, is sent once from a later visit',
  async (cut) => {
    const path = '/clinic/member_conversations/mc-1/reply'
    const target = { medicalConversationId: 'mc-1' }
    const lastRun = await openConversation('first', target)
    const waiting = () => outbox.read('mc-1').filter(({ file }) => file)
    server.fault({ path, method: 'POST', cut, hold: 'photo', times: 1 })
    const sending = lastRun.result.current.sendPhoto().catch(() => {})
    await waitFor(() => expect(server.requests).toContain(`POST ${path}`))
    lastRun.unmount()
    await server.control('/release/photo')
    await sending
    expect(waiting()).toMatchObject([{ error: true }])
    await forgetMember({ keepsUnsent: true })

    const { result } = await openConversation('first', target)
    await act(() => result.current.onSend(waiting()[0]!))
    const { parts } = server.world.state(clinicConversations).byId('mc-1')
    expect(parts.filter(({ attachments }) => attachments.length)).toHaveLength(1)
    expect([waiting(), await files.list('uploads')]).toMatchObject([[{ received: true }], []])
  },
)

test('who has forgotten the password writes before a doctor has recovered the key', async () => {
  const first = await openConversation()
  await waitFor(() => expect(first.result.current.hasKeys).toBe(true), { timeout: 20_000 })
  first.unmount()
  await passwordHashes.clear()
  const { result } = await openConversation('reset')
  await act(() => result.current.onSend(written(crypto.randomUUID(), 'I have a fever')))
  expect(result.current.hasKeys).toBe(false)
  expect(result.current.localMessages[0]).toMatchObject({ received: true })
})
