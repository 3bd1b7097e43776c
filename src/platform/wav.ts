// The local server writes sounds with it too, so it imports nothing of a phone's.

/** Enough for speech, at under 2 MB a minute. */
export const VOICE_SAMPLE_RATE = 16_000

const HEADER_BYTES = 44

/** One channel of 16-bit samples as a WAV file. */
export function toWav(chunks: Int16Array[], sampleRate: number) {
  const size = chunks.reduce((sum, chunk) => sum + chunk.byteLength, 0)
  const bytes = new Uint8Array(HEADER_BYTES + size)
  const header = new DataView(bytes.buffer)
  const writeText = (at: number, text: string) =>
    [...text].forEach((letter, index) => header.setUint8(at + index, letter.charCodeAt(0)))

  writeText(0, 'RIFF')
  header.setUint32(4, bytes.length - 8, true)
  writeText(8, 'WAVEfmt ')
  header.setUint32(16, 16, true) // length of the format block
  header.setUint16(20, 1, true) // uncompressed
  header.setUint16(22, 1, true) // channels
  header.setUint32(24, sampleRate, true)
  header.setUint32(28, sampleRate * 2, true) // bytes a second
  header.setUint16(32, 2, true) // bytes a sample
  header.setUint16(34, 16, true) // bits a sample
  writeText(36, 'data')
  header.setUint32(40, size, true)

  const samples = new Int16Array(bytes.buffer, HEADER_BYTES)
  let at = 0
  for (const chunk of chunks) {
    samples.set(chunk, at)
    at += chunk.length
  }
  return { bytes, seconds: samples.length / sampleRate }
}
