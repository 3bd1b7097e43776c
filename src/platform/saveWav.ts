import { files } from './files'
import { toWav, VOICE_SAMPLE_RATE } from './wav'

/** Phones that can't record at our rate choose their own: each new sample is the mean of those that it stands for. */
function toVoiceRate(samples: Int16Array, sampleRate: number) {
  const step = sampleRate / VOICE_SAMPLE_RATE
  return Int16Array.from({ length: Math.floor(samples.length / step) }, (_, index) => {
    const start = Math.floor(index * step)
    const merged = samples.subarray(start, Math.max(start + 1, Math.floor((index + 1) * step)))
    return merged.reduce((sum, sample) => sum + sample, 0) / merged.length
  })
}

export async function saveWav(chunks: Int16Array[], sampleRate: number) {
  const voice =
    sampleRate === VOICE_SAMPLE_RATE ? chunks : chunks.map((chunk) => toVoiceRate(chunk, sampleRate))
  const { bytes, seconds } = toWav(voice, VOICE_SAMPLE_RATE)
  return { uri: await files.write('cache', `voice_${Date.now()}.wav`, bytes), seconds }
}
