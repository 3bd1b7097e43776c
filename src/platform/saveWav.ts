import { files } from './files'
import { toWav } from './wav'

export async function saveWav(chunks: Int16Array[], sampleRate: number) {
  const { bytes, seconds } = toWav(chunks, sampleRate)
  return { uri: await files.write('cache', `voice_${Date.now()}.wav`, bytes), seconds }
}
