import { act, renderHook } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { addLogSink } from '@/foundation/logger'
import { sendMessage, startExercise, stopExercise, useAIExercise } from './aiExerciseService'

jest.mock('@/foundation/delay', () => ({ delay: () => Promise.resolve() }))

const server = withLocalServer()
const path = '/outside/exercise-assistant/*'
const exercise = { type: 2, debugPrompt: '', initialMessage: 'Hello Karim.\n\n What weighs on you? ' }
const karim = { firstName: 'Karim', sex: 'M' as const, age: 52, dependents: [] }

const logs: string[] = []
addLogSink((...line) => logs.push(JSON.stringify(line)))

let state: () => ReturnType<typeof useWholeState>
const useWholeState = () => useAIExercise((all) => all)
const said = () => state().activeConversation?.messages.map(({ message }) => message)

const settled = () =>
  act(async () => {
    do await new Promise((resolve) => setTimeout(resolve, 5))
    while (state().isTyping)
  })
function begin() {
  act(() => startExercise(exercise, karim))
  return settled()
}
function say(message: string) {
  act(() => void sendMessage(message))
  return settled()
}

beforeEach(() => {
  logs.length = 0
  const { result } = renderHook(useWholeState)
  state = () => result.current
})
afterEach(() => act(stopExercise))

test('the assistant gets each message once, also after one whose answer was lost', async () => {
  await begin()
  expect(said()).toEqual(['Hello Karim.', 'What weighs on you?'])
  server.fault({ path, cut: 'after', times: 1 })
  await say('My {{ name }} manager')
  expect(state()).toMatchObject({ isTyping: false, isUnanswered: true })

  // The server refuses a history that lacks a message or holds one twice.
  await say('Are you there?')
  expect(state().isUnanswered).toBe(false)
  act(() => {
    expect([sendMessage('That I fail'), sendMessage('That I fail')]).toEqual([true, false])
  })
  await settled()
  expect(state().activeConversation).toMatchObject({
    completed: true,
    summary: [{ summary: 'My {{ name }} manager' }, { summary: 'That I fail' }],
  })
  const history = server.world.outsideCalls.at(-1)?.body as { content: string }[]
  expect(history.map(({ content }) => content)).toEqual(said()!.slice(0, -1))
  expect(said()).toEqual([
    'Hello Karim.',
    'What weighs on you?',
    'My {{ name }} manager',
    'Are you there?',
    expect.stringMatching(/^I understand/),
    'That I fail',
    expect.stringMatching(/^Thank you/),
  ])
  expect(logs.join()).not.toMatch(/manager/)
})

test.each(['', '[{"category": "Pain", "summary": ', '{"category": "Pain"}', '[{"category": "Pain"}]'])(
  'a report that reads %j leaves the conversation, and no trace in the logs',
  async (report) => {
    await begin()
    server.fault({ path, body: { content: `Goodbye.\n---\n${report}` } })
    await say('My back')
    expect(said()!.slice(-2)).toEqual(['My back', 'Goodbye.'])
    expect(state().activeConversation).toMatchObject({ completed: true, summary: undefined })
    expect(logs).toHaveLength(1)
    expect(logs.join()).not.toMatch(/Pain/)
  },
)

test('a reply to a conversation that was left reaches no other', async () => {
  await begin()
  let release = () => {}
  const { fetch } = globalThis
  globalThis.fetch = async (...request) => {
    await new Promise<void>((resolve) => (release = resolve))
    return fetch(...request)
  }
  act(() => void sendMessage('My back'))
  await begin()
  release()
  await settled()
  expect(said()).toEqual(['Hello Karim.', 'What weighs on you?'])
  expect(logs).toEqual([])
})

test('after an assistant that doesn’t answer in time, the member can write again', async () => {
  await begin()
  jest.useFakeTimers()
  globalThis.fetch = (_, init) =>
    new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject))
  act(() => void sendMessage('My back'))
  await act(() => jest.advanceTimersByTimeAsync(4 * 60_000))
  expect(state().isTyping).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  jest.useRealTimers()
  expect(state()).toMatchObject({ isTyping: false, isUnanswered: true })
})
