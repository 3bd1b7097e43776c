import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { FetchingXhr } from '@test/xhr'
import { files } from '@/platform/files'
import { createEventReader } from '../../core/http/eventStream'
import { streamAutomatedAnswer, type AutomatedAnswerStreamRequest } from './answerStream'

const server = withLocalServer()
const ASK = 'POST /automated_answer/generate_answer'
const PATH = '/automated_answer/generate_answer'
const asked = () => server.requests.filter((request) => request === ASK).length

beforeEach(async () => {
  server.signIn(101)
  await server.control('/fr/assistant/pace', { milliseconds: 1 })
})

async function ask(memberMessage: string, more: Partial<AutomatedAnswerStreamRequest> = {}) {
  const pieces: string[] = []
  const outcome = await streamAutomatedAnswer(
    createTestApi(),
    { memberMessage, entryPoint: 'help_center', ...more },
    {
      signal: new AbortController().signal,
      onPayload: ({ automatedAnswer }) => pieces.push(automatedAnswer ?? ''),
    },
  ).then(
    () => 'whole',
    () => 'failed',
  )
  return { outcome, text: pieces.join('') }
}

test('events are read wherever the text is cut', () => {
  const text = ': hello\r\n\r\ndata: {"é":1}\n\nid: 7\ndata: two\ndata:lines\r\n\r\ndata: [DONE]\n\n'
  for (let length = 1; length <= text.length; length++) {
    const read: string[] = []
    const reader = createEventReader((data) => read.push(data))
    for (let start = 0; start < text.length; start += length) reader(text.slice(start, start + length))
    expect(read).toEqual(['{"é":1}', 'two\nlines', '[DONE]'])
  }
})

test('a question travels in ordered parts, and its answer comes whole', async () => {
  const send = jest.spyOn(FetchingXhr.prototype, 'send')
  const partsSent = () => [...(send.mock.lastCall![0] as unknown as Map<string, unknown>).keys()]

  expect(await ask('Où est ma carte ?', { aiAssistantContactId: '' })).toMatchObject({
    outcome: 'whole',
    text: expect.stringMatching(/^Votre carte .* votre téléphone\.$/),
  })
  expect(partsSent()).toEqual(['message', 'entry_point'])

  const fileUri = await files.write('uploads', 'a.jpg', new Uint8Array(3))
  const photo = { fileUri, fileName: 'photo.jpg' }
  await ask('Et celle-ci ?', { context: { healthGuaranteeTitle: 'Lunettes' }, files: [photo, photo] })
  expect(partsSent()).toEqual(['message', 'entry_point', 'context', 'photo.jpg', '2-photo.jpg'])
})

test('a refused token is renewed, and the question asked once more', async () => {
  server.world.sessions.clear()
  expect((await ask('Où est ma carte ?')).outcome).toBe('whole')
  expect(server.requests).toEqual([ASK, 'POST /refresh', ASK])
})

test.each(['coupure', 'panne'])('an answer that breaks off is not asked for again (%s)', async (question) => {
  expect((await ask(question)).outcome).toBe('failed')
  expect(asked()).toBe(1)
})

describe('in time', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('an answer that ends before it has begun is asked for again', async () => {
    server.fault({ path: PATH, body: '', times: 1 })
    const answer = ask('Où est ma carte ?')
    await jest.advanceTimersByTimeAsync(2000)
    expect((await answer).outcome).toBe('whole')
    expect(asked()).toBe(2)
  })

  test('a silent one is given up after a minute', async () => {
    let outcome: string | undefined
    void ask('silence').then((answer) => (outcome = answer.outcome))
    await jest.advanceTimersByTimeAsync(59_000)
    expect(outcome).toBeUndefined()
    await jest.advanceTimersByTimeAsync(2000)
    expect(outcome).toBe('failed')
  })
})
