/*
 * Runs the clinic's member routes from end to end, through the server's own fetch and with real
 * encryption. Each test starts a new server, signs members in, sends requests as the app would,
 * and compares the answers with what the server then holds. Messages are sealed with a key pair
 * made here, so the tests can also open what comes back to the member. Expected ids and counts
 * rest on the sample conversations mc-1 and mc-2.
 */
import { exportSPKI, generateKeyPair } from 'jose'
import { decodeText } from '../../../src/encryption/bytes'
import { decryptData, encryptForMultipleRecipients } from '../../../src/encryption/jwe'
import { found } from '../../http'
import { createServer } from '../../server'
import { doctorGroup, memberKeys } from '../encryption'
import { assistantKeys } from './envelopes'
import type { HeldConversation } from './held'
import { words } from './words'

const CHAT = '/api/clinic/member_conversations'
/**
 * A promise, shared by all tests: the pair is made once, and each use awaits it.
 */
const keys = generateKeyPair('RSA-OAEP-256', { extractable: true })

/**
 * By default the member and the doctors can read the result, but not the assistant. Tests name
 * other readers to get an envelope that the server should refuse, or one for the assistant alone.
 */
async function sealed(content: string, readers: ('user' | 'group' | 'service')[] = ['user', 'group']) {
  const pairs = { user: await keys, group: await doctorGroup(), service: await assistantKeys() }
  const recipients = readers.map((type) => ({ principalType: type, publicKey: pairs[type].publicKey }))
  return JSON.stringify(await encryptForMultipleRecipients(content, recipients))
}

const message = async (id: string, text = 'Bonjour') => ({
  part_id: id,
  internal_encrypted_body: await sealed(text),
})
const readAsMember = async (envelope?: string | null) => decryptData(found(envelope), (await keys).privateKey)

function upload(content: string) {
  const form = new FormData()
  form.set('body', 'image')
  // The field's name carries the file name; the third argument is only a placeholder. The test on
  // files expects photo.jpg back.
  form.set('photo.jpg', new Blob([content], { type: 'image/jpeg' }), 'attachment')
  return form
}

async function start() {
  const { world, fetch } = createServer()
  const user_public_key = await exportSPKI((await keys).publicKey)

  function as(id: number, locale = 'fr-FR') {
    // The key is put in place before the first request, because whatever the server encrypts for
    // this member needs it.
    world.state(memberKeys).set(id, { user_public_key })
    const { token } = world.openSession(found(world.accounts.find((account) => account.id === id)))
    return async (path: string, sent?: object, method = sent ? 'POST' : 'GET') => {
      const headers = { authorization: `Bearer ${token}`, 'X-APP-LOCALE': locale }
      // With nothing to send, JSON.stringify gives undefined and the request has no body, as a GET
      // must. A form goes through untouched, so that Request can set the multipart boundary
      // itself.
      const body = sent instanceof FormData ? sent : JSON.stringify(sent)
      const response = await fetch(new Request(`http://local${path}`, { method, headers, body }))
      // A 204 has no body, and parsing it would throw.
      return { status: response.status, json: response.status === 204 ? {} : await response.json() }
    }
  }

  const camille = as(101)
  // The tests read the team's answers right after the request that causes them, so the team
  // mustn't take its natural time.
  await camille('/local/clinic/pace', { pace: 'instant' })
  const held = async (id: string): Promise<HeldConversation> =>
    (await camille(`/local/clinic/conversations/${id}`)).json
  return { as, camille, held }
}

test('a stranger gets nothing of a conversation, and changes nothing in it', async () => {
  const { as, camille, held } = await start()
  const malik = as(140)
  // Without this consent, Malik could be refused for the lack of it, and a 403 would prove nothing
  // about whose conversation it is.
  await malik('/api/users/140/medical_chat_consent', { accepted: true, delete_existing_datas: false })
  const { json: picture } = await camille('/local/clinic/conversations/mc-1/picture', {})
  // Taken after the picture was added, since the picture is part of what must stay unchanged.
  const before = await held('mc-1')

  const attempts = [
    malik(`${CHAT}/mc-1`),
    malik(`${CHAT}/mc-1`, undefined, 'DELETE'),
    malik(`${CHAT}/mc-1/reply`, await message('new')),
    malik(`${CHAT}/`, await message('p-1')),
    malik(`${CHAT}/mc-2/rate_v2`, { rating: 1, medical_conversation_part_id: 'p-6' }),
    malik(`${CHAT}/pusher_auth`, {
      socket_id: '1.1',
      channel_name: 'private-medical-chat-conversation-mc-1',
    }),
    malik(`/api/clinic/medical_conversation_attachments/${picture.attachments[0].id}`),
    malik('/api/clinic/member_conversation_parts/p-1', undefined, 'DELETE'),
    camille('/api/clinic/member_conversation_parts/p-3', undefined, 'DELETE'),
  ]
  expect((await Promise.all(attempts)).map(({ status }) => status)).toEqual(attempts.map(() => 403))
  expect((await malik(`${CHAT}/for_list`)).json).toEqual([])
  expect(await held('mc-1')).toEqual(before)
})

test('nothing is stored in clear, without consent, or for a closed specialty', async () => {
  const { as, camille } = await start()
  const forDoctorsOnly = await sealed('Bonjour', ['group'])
  // All the requests start while this array is built; the loop below only awaits them in turn. The
  // envelopes refused here are no envelope at all, one that the member couldn't read, and a note
  // that the member could.
  const refusals = [
    [400, camille(`${CHAT}/mc-1/reply`, { part_id: 'a', body: 'Bonjour' })],
    [400, camille(`${CHAT}/mc-1/reply`, { part_id: 'a', internal_encrypted_body: 'Bonjour' })],
    [400, camille(`${CHAT}/mc-1/reply`, { part_id: 'a', internal_encrypted_body: forDoctorsOnly })],
    [400, camille(`${CHAT}/mc-1/reply`, upload('a clear photo'))],
    [400, camille(`${CHAT}/`, { ...(await message('a')), internal_encrypted_note: await sealed('Note') })],
    [409, camille(`${CHAT}/`, { ...(await message('a')), specialty: 'gynecology' })],
    [403, as(151)(`${CHAT}/`, await message('a'))],
  ] as const
  for (const [status, attempt] of refusals) expect(await attempt).toMatchObject({ status })
  const { json: all } = await camille('/local/clinic/conversations')
  // The two sample conversations keep their 3 and 6 parts and no third one appears, so no refused
  // request left anything behind.
  expect(all.map(({ parts }: HeldConversation) => parts.length)).toEqual([3, 6])
})

test('a message that comes twice is stored once, and answered once', async () => {
  const { camille, held } = await start()
  const first = { ...(await message('first')), specialty: 'dietetics' }
  // Sent side by side, not one after the other, so the second can arrive while the first is still
  // being handled. The samples take mc-1 and mc-2, so the new conversation is mc-3, for both
  // requests.
  const made = await Promise.all([camille(`${CHAT}/`, first), camille(`${CHAT}/`, first)])
  expect(made.map(({ json }) => json.id)).toEqual(['mc-3', 'mc-3'])

  const second = await message('second', 'Merci !')
  await Promise.all([camille(`${CHAT}/mc-3/reply`, second), camille(`${CHAT}/mc-3/reply`, second)])
  // The whole list is compared, so a repeated message or a second answer would fail the test.
  expect((await held('mc-3')).parts.map(({ authorId, text }) => [authorId, text])).toEqual([
    ['cu-101', 'Bonjour'],
    ['ma-5', words.fr.answer],
    ['cu-101', 'Merci !'],
    ['ma-5', words.fr.welcome],
  ])
})

test('files travel encrypted both ways, and a deleted one is gone', async () => {
  const { camille, held } = await start()
  const download = (id?: string) => camille(`/api/clinic/medical_conversation_attachments/${id}`)
  await camille(`${CHAT}/mc-1/reply`, upload(await sealed('her photo')))
  for (const kind of ['picture', 'voice', 'document'])
    await camille(`/local/clinic/conversations/mc-1/${kind}`, {})

  const parts = (await held('mc-1')).parts.filter(({ attachments }) => attachments.length)
  const files = parts.flatMap(({ attachments }) => attachments)
  // Skips the first byte and reads the next three. That gives "er " from "her photo", and for the
  // others the letters of their signatures: PNG after its first byte, which isn't text, IFF from
  // RIFF and PDF from %PDF.
  const starts = files.map(async ({ id }) =>
    decodeText((await readAsMember(JSON.stringify((await download(id)).json))).slice(1, 4)),
  )
  expect(await Promise.all(starts)).toEqual(['er ', 'PNG', 'IFF', 'PDF'])
  expect(files[0]).toMatchObject({ filename: 'photo.jpg', contentType: 'image/jpeg' })

  // Deleting the message must also take its file away, not just the mention of it.
  await camille(`/api/clinic/member_conversation_parts/${parts[0]?.id}`, undefined, 'DELETE')
  expect(await download(files[0]?.id)).toMatchObject({ status: 404 })
})

test.each([
  [true, 'ai', words.en.assistantAnswers, ['Hello']],
  [false, 'medical_admin', words.en.answer, undefined],
])('going on with the assistant (%s) brings the answer of: %s', async (goesOn, author, text, read) => {
  const { as, held } = await start()
  // The English locale makes the server answer with the English words that the table expects.
  const camille = as(101, 'en-FR')
  await camille(`${CHAT}/`, await message('first', 'Hello'))
  expect((await held('mc-3')).parts.at(-1)).toMatchObject({ authorType: 'ai' })

  const call = async (message_encrypted: string) =>
    camille(`${CHAT}/call_nuo`, {
      medical_conversation_id: 'mc-3',
      messages: [{ author: 'user', medical_conversation_part_id: 'first', message_encrypted }],
      continue_with_nuo: goesOn,
      continue_with_nuo_text: 'My choice',
    })
  // This envelope is for the member and the doctors, so the assistant couldn't open it.
  expect(await call(await sealed('Hello'))).toMatchObject({ status: 400 })
  const envelope = await sealed('Hello', ['service'])
  await Promise.all([call(envelope), call(envelope)])

  const { parts, readByAssistant } = await held('mc-3')
  // Parts 0 and 1 are the first message and the assistant's reply. The call came twice, yet
  // exactly one choice and one answer may follow, because the lengths must match too.
  expect(parts.slice(2)).toMatchObject([{ text: 'My choice' }, { authorType: author }])
  expect(decodeText(await readAsMember(parts.at(-1)?.internalEncryptedBody))).toBe(text)
  expect(readByAssistant).toEqual(read)
})

test('viewing clears the unseen count, a rating counts once, and a withdrawal can delete all', async () => {
  const { camille, held } = await start()
  const count = async (name: string) => (await camille(`${CHAT}/${name}`)).json.count
  expect(await count('not_seen')).toBe(1)
  await camille(`${CHAT}/mc-1`, { last_viewed_by_user: new Date().toISOString() }, 'PATCH')
  expect(await count('not_seen')).toBe(0)

  const rating = { rating: 4, medical_conversation_part_id: 'p-6' }
  // The first rating is created with a 201; the same one again gets a 204 and isn't stored twice.
  for (const status of [201, 204])
    expect(await camille(`${CHAT}/mc-2/rate_v2`, rating)).toMatchObject({ status })
  expect((await held('mc-2')).ratings).toEqual([rating])
  expect((await camille(`${CHAT}/mc-2`)).json.has_pending_rating).toBe(false)

  const withdraw = (delete_existing_datas: boolean) =>
    camille('/api/users/101/medical_chat_consent', { accepted: false, delete_existing_datas })
  // Withdrawing alone keeps both conversations. Only the request to delete brings the count to 0.
  await withdraw(false)
  expect(await count('count')).toBe(2)
  await withdraw(true)
  expect(await count('count')).toBe(0)
})

test('a conversation that the app asks to delay shows at once, unless the clinic takes its minute', async () => {
  const { camille } = await start()
  const shown = async () => (await camille(`${CHAT}/count`)).json.count
  const create = () =>
    camille(`${CHAT}/create_proactive_conversation`, {
      source: 'prevention_assessment',
      specialty: 'psychology',
      starter_messages: ['Bonjour'],
      delayed: true,
    })
  const before = await shown()
  await create()
  // By default the conversation shows at once, although the request says delayed.
  expect(await shown()).toBe(before + 1)

  await camille('/local/clinic/delayed', { show: 'after_a_minute' })
  const { json } = await create()
  expect(await shown()).toBe(before + 1)
  expect((await camille(`${CHAT}/${json.id}`)).status).toBe(404)
  const now = Date.now()
  // Moves the clock 61 seconds on without waiting, just past the minute. The real time is read
  // first, because the mock replaces Date.now.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 61_000)
  expect(await shown()).toBe(before + 2)
  clock.mockRestore()
})
