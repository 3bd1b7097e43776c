import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { files } from '@/platform/files'
import { saveWav } from '@/platform/saveWav'
import { toWav } from '@/platform/wav'
import { useSpeechRecognition, type TestAttempt } from './eyecare'

const server = withLocalServer()
const testCorrelationId = '1a7c3a52-7a55-4f0e-9d0c-0a1b2c3d4e5f'
const attempt: TestAttempt = { eye: 'left', attemptCount: 3, size: 2, testCorrelationId }

const uploads = async () =>
  (await fetch('http://local/local/fr/eye-test/uploads')).json() as Promise<object[]>
const speech = () => renderApiHook(server, useSpeechRecognition, { as: 101 }).result.current

// The server refuses a field that is unknown, missing, empty or in the wrong place.
test('each answer reaches the server with what was shown', async () => {
  // A phone that can't record at our rate.
  const { uri } = await saveWav([new Int16Array(192_000)], 48_000)
  const api = speech()
  await api.validateDistanceConfirmationAudio(uri)
  await api.validateRotatingTestAudio(uri, { ...attempt, direction: 'Up' })
  const letters = 'CDHKN'
  await api.validateSnellenTestAudio(uri, { ...attempt, sizeAttemptCount: 0, letters })
  await api.validateSnellenTestAudio(uri, { ...attempt, sizeAttemptCount: 1, letters })

  const shown = { eye: 'left', attempt_number: 3, size: 2, test_correlation_id: testCorrelationId }
  expect(await uploads()).toEqual([
    expect.objectContaining({ seconds: 4, fields: {} }),
    expect.objectContaining({ fields: { ...shown, e_direction: 'up' } }),
    expect.objectContaining({ fields: { ...shown, letter_optotypes: letters } }),
    expect.objectContaining({ fields: { ...shown, size_attempt_number: 1, letter_optotypes: letters } }),
  ])
})

test.each([
  ['nothing', toWav([], 16_000).bytes],
  ['another rate', toWav([new Int16Array(64_000)], 48_000).bytes],
  ['another kind of file', new Uint8Array(100)],
])('a recording with %s is refused', async (_case, bytes) => {
  const uri = await files.write('cache', 'voice.wav', bytes)
  await expect(speech().validateDistanceConfirmationAudio(uri)).rejects.toMatchObject({ status: 400 })
  expect(await uploads()).toEqual([])
})
