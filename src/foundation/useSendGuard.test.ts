/*
 * Checks when `guard` lets work through: one piece at a time, and again after an answer or a
 * failure, unless the work returned `DONE`.
 */
import { act, renderHook } from '@testing-library/react-native'
import { DONE, useSendGuard } from './useSendGuard'

test('presses that come before the answer, even before a render, send nothing more', async () => {
  let answer = () => {}
  const work = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)))
  const { result } = renderHook(useSendGuard)
  const { guard } = result.current
  // Both calls use the `guard` of the first render, whose state still says that nothing is being
  // sent. Only the ref, set before the work starts, can stop the second.
  act(() => void [guard(work), guard(work)])
  act(() => void result.current.guard(work))
  expect(work).toHaveBeenCalledTimes(1)
  expect(result.current.isSending).toBe(true)

  await act(async () => answer())
  expect(result.current.isSending).toBe(false)
})

const refusal = new Error('refused')
function throwAtOnce() {
  throw refusal
}

// The last column is how often the next press's work runs: 0 after `DONE`, which leaves the ref
// taken.
test.each([
  ['succeeded', async () => 'answer', undefined, 1],
  ['failed', () => Promise.reject(refusal), refusal, 1],
  ['threw at once', throwAtOnce, refusal, 1],
  ['is done for good', async () => DONE, undefined, 0],
])('the next press after work that %s', async (_, work, failure, runs) => {
  const { result } = renderHook(useSendGuard)
  await act(() => result.current.guard(work))
  expect(result.current.failure).toBe(failure)

  const next = jest.fn()
  await act(() => result.current.guard(next))
  expect(next).toHaveBeenCalledTimes(runs)
  expect(result.current.failure).toBeUndefined()
})
