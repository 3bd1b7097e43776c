/*
 * Runs `useAnswer` on fake timers with a faked microphone, and checks both its callbacks and what
 * becomes of the recorded file. `listen` writes a one-byte file, mounts the hook for a four-second
 * answer and returns the handles; a test then moves the clock, leaves the step or closes the lock.
 * The lock gate is shared between tests, so it is opened again after each one.
 */
import { act, renderHook } from '@testing-library/react-native'
import { files } from '@/platform/files'
import { lockGate } from '@/platform/lockGate'
import { voiceRecorder } from '@/platform/voiceRecorder'
import { sendRecording } from './sendRecording'
import { useAnswer } from './useAnswer'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => {
  lockGate.setClosed(false)
  jest.useRealTimers()
})

/** A microphone whose recording is as long as it was open, unless a call has cut it short. */
async function listen({ isRefused = false, heardSeconds = 4 } = {}) {
  const cancel = jest.fn()
  const uri = await files.write('cache', 'voice.wav', new Uint8Array(1))
  const take = { cancel, stop: async () => ({ uri, seconds: heardSeconds }) }
  jest.spyOn(voiceRecorder, 'record').mockResolvedValue(isRefused ? undefined : take)
  const onRecorded = jest.fn()
  const onFailed = jest.fn()
  const { unmount } = renderHook(() => useAnswer({ seconds: 4, onRecorded, onFailed }))
  // Lets the promise of `record` settle, so that the hook holds its take and the four-second timer
  // runs before a test goes on.
  await act(() => jest.advanceTimersByTimeAsync(0))
  return {
    uri,
    cancel,
    onRecorded,
    onFailed,
    unmount,
    pass: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
  }
}

test('an answer takes four seconds, and its file goes once the server has judged it', async () => {
  const { uri, onRecorded, onFailed, pass, unmount } = await listen()
  await pass(3900)
  expect(onRecorded).not.toHaveBeenCalled()
  await pass(200)
  let cut = (_error: Error) => {}
  // `sendRecording` marks the file as taken before it awaits anything, so this has to come before
  // `unmount`, whose clean-up would otherwise delete the file.
  const sent = sendRecording(uri, () => new Promise((_resolve, reject) => (cut = reject)))
  unmount()
  await pass(0)
  expect([onRecorded.mock.calls, onFailed.mock.calls]).toEqual([[[uri]], []])
  expect(await files.exists(uri)).toBe(true)
  cut(new Error('cut'))
  await expect(sent).rejects.toThrow('cut')
  expect(await files.exists(uri)).toBe(false)
})

test('leaving or locking frees the microphone and keeps nothing', async () => {
  const left = await listen()
  left.unmount()
  const locked = await listen()
  act(() => lockGate.setClosed(true))
  // Goes past the four seconds, to show that the lock has also cleared the timer that would finish
  // the recording.
  await locked.pass(5000)
  expect([left.cancel.mock.calls.length, locked.cancel.mock.calls.length]).toEqual([1, 1])
  expect([left.onFailed.mock.calls.length, locked.onFailed.mock.calls.length]).toEqual([0, 1])
  expect([left.onRecorded, locked.onRecorded].flatMap(({ mock }) => mock.calls)).toEqual([])
})

test('an answer that no step takes over is deleted', async () => {
  const { uri, onRecorded, pass, unmount } = await listen()
  await pass(4100)
  expect(onRecorded).toHaveBeenCalled()
  unmount()
  await pass(0)
  expect(await files.exists(uri)).toBe(false)
})

test.each([
  ['a refused microphone', { isRefused: true }],
  ['a recording that a call cut short', { heardSeconds: 1 }],
])('%s is no answer', async (_case, microphone) => {
  // One second heard is less than half of four, so it counts as broken off; a refusal fails before
  // the timer is even set.
  const { onRecorded, onFailed, pass } = await listen(microphone)
  await pass(4000)
  expect([onRecorded.mock.calls.length, onFailed.mock.calls.length]).toEqual([0, 1])
})
