import { addLogSink } from '@/foundation/logger'
import type { ChatMessage } from './ChatMessage'
import { ACCEPTED_REDIRECTION_MESSAGE, enrichMessages } from './enrichMessages'

const message = (_id: string, text: string, more: Partial<ChatMessage> = {}): ChatMessage =>
  Object.freeze({
    _id,
    text,
    createdAt: new Date(0),
    user: { _id: 'ma-1', authorType: 'medical_admin' },
    ...more,
  } as const)
const redirecting = (status: 'direct' | 'resolved', openedMedicalConversationId: string | null = 'mc-9') =>
  message('r', 'Go on there', { redirection: { status, openedMedicalConversationId } })
const hello = message('h', 'Hello')
const accepted = message('a', ACCEPTED_REDIRECTION_MESSAGE)

test.each([
  ['direct', [redirecting('direct'), hello], ['r-redirection → mc-9', 'h']],
  ['accepted', [accepted, redirecting('resolved'), hello], ['a-redirection → mc-9', 'r', 'h']],
  ['resolved without a word', [redirecting('resolved'), hello], ['r', 'r-redirection → mc-9', 'h']],
  [
    'a second one without a word',
    [{ ...redirecting('resolved', 'mc-10'), _id: 'r2' }, hello, accepted, redirecting('resolved')],
    ['r2', 'r2-redirection → mc-10', 'h', 'a-redirection → mc-9', 'r'],
  ],
  ['nothing opened yet', [accepted, redirecting('resolved', null)], ['a', 'r']],
])('a redirection becomes a line: %s', (_, messages, expected) => {
  const rows = enrichMessages({ messages }).map(({ _id, system, redirection }) =>
    system ? `${_id} → ${redirection?.openedMedicalConversationId}` : _id,
  )
  expect(rows).toEqual(expected)
})

test('the second message becomes the context of the first', () => {
  const enrich = (...messages: ChatMessage[]) => enrichMessages({ hasRedirectionContext: true, messages })
  expect(enrich(hello, message('c', 'My back'))).toEqual([{ ...hello, redirectionContext: 'My back' }])
  expect(enrich(hello)).toEqual([hello])
})

const deeplinkSuggestionTypes = { '/article': 'article', '/space/sleep': 'space' }
const enriched = (one: ChatMessage) => enrichMessages({ messages: [one], deeplinkSuggestionTypes })[0]

test.each([
  ['Read [this](kivomobile://article?id=1&id=2)', 'Read', 'article', { id: '2' }],
  ['Read https://www.kivo.example/article?id=3', 'Read', 'article', { id: '3' }],
  ['See kivomobile://space/sleep, tonight.', undefined, 'space', {}],
  ['kivomobile://space/sleep or [this](kivomobile://article)', 'kivomobile://space/sleep or', 'article', {}],
])('a link of the app becomes a card: %s', (written, text = written, suggestionType, suggestionMetadata) => {
  expect(enriched(message('m', written))).toMatchObject({ text, suggestionType, suggestionMetadata })
})

test.each([
  message('other site', 'https://example.org/article'),
  message('unknown path', 'kivomobile://coverage'),
  message('own', 'kivomobile://article', { user: { _id: 'cu-1', authorType: 'user' } }),
])('other links change nothing: $_id', (one) => expect(enriched(one)).toBe(one))

test('a link that is none is logged without its words', () => {
  const sink = jest.fn()
  const stop = addLogSink(sink)
  const broken = message('m', '[my results](herpes-test)')
  expect(enriched(broken)).toBe(broken)
  stop()
  const context = { error: expect.objectContaining({ message: 'Invalid URL' }), messageId: 'm' }
  expect(sink.mock.calls).toEqual([['error', 'Cannot parse url from deeplinks', context]])
})
