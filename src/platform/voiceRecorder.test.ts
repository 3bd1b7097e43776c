import { appState, type AppStateStatus } from './appState'
import { voiceRecorder } from './voiceRecorder'

// As on an iPhone: a call silences the stream, which doesn't notice, and starts only when it was stopped.
const mockStream = {
  isStreaming: false,
  isHeard: false,
  addListener: () => ({ remove() {} }),
  async start() {
    if (!mockStream.isStreaming) mockStream.isStreaming = mockStream.isHeard = true
  },
  stop: () => void (mockStream.isStreaming = mockStream.isHeard = false),
  release() {},
}
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
  AudioModule: { AudioStream: jest.fn(() => mockStream) },
}))

test('a voice message goes on after a call that was declined', async () => {
  let tell = (_state: AppStateStatus) => {}
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => ((tell = listener), () => {}))
  const take = await voiceRecorder.record()

  tell('inactive')
  mockStream.isHeard = false
  tell('active')
  expect(mockStream.isHeard).toBe(true)
  take?.cancel()
  expect(mockStream.isStreaming).toBe(false)
})
