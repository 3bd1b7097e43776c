import { act, renderHook } from '@testing-library/react-native'
import type { ConversationTarget } from '../routes'
import { useVisit } from './useVisit'

const fresh: ConversationTarget = { specialty: 'psychology', topic: 'sleep' }
const open = (medicalConversationId: string): ConversationTarget => ({ medicalConversationId })

test.each([
  ['the return from a rating', open('a'), undefined, open('a'), true],
  ['a redirection', open('a'), undefined, open('b'), false],
  ['the return to a conversation that was created here', fresh, 'a', open('a'), true],
  ['a photo that created the conversation', fresh, undefined, { ...fresh, ...open('a') }, true],
  ['a notification over a new conversation', fresh, undefined, open('b'), false],
  ['a second new conversation of the same kind', fresh, 'a', { ...fresh }, false],
])('%s', (_, first, createdId, next, isSameVisit) => {
  const { result, rerender } = renderHook(useVisit, { initialProps: first })
  if (createdId) act(() => result.current.adopt(createdId))
  rerender(next)
  expect(result.current.number === 0).toBe(isSameVisit)
  expect(result.current.medicalConversationId).toBe(next.medicalConversationId)
})

test('a creation that ends after the member has moved on changes nothing', () => {
  const { result, rerender } = renderHook(useVisit, { initialProps: fresh })
  const { adopt } = result.current
  rerender(open('b'))
  act(() => adopt('a'))
  expect(result.current.medicalConversationId).toBe('b')
})
