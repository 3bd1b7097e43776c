import { refuse } from '../../http'

const SAMPLE_RATE = 16_000
const HEADER_BYTES = 44

/** The length of a recording, which must be a true WAV file: one channel of 16 bits, 16,000 times a second. */
export async function secondsOf(file: File) {
  const bytes = await file.arrayBuffer()
  if (file.name !== 'audio.wav' || file.type !== 'audio/wav') refuse(400, 400, `No WAV part: ${file.name}`)
  if (bytes.byteLength <= HEADER_BYTES) refuse(400, 400, 'An empty recording')

  const header = new DataView(bytes)
  const text = (at: number) => String.fromCharCode(...new Uint8Array(bytes, at, 4))
  const size = bytes.byteLength - HEADER_BYTES
  const facts = {
    marks: text(0) + text(8) + text(12) + text(36) === 'RIFFWAVEfmt data',
    length: header.getUint32(4, true) === bytes.byteLength - 8 && header.getUint32(40, true) === size,
    uncompressed: header.getUint16(20, true) === 1,
    channels: header.getUint16(22, true) === 1,
    rate: header.getUint32(24, true) === SAMPLE_RATE && header.getUint32(28, true) === SAMPLE_RATE * 2,
    bits: header.getUint16(32, true) === 2 && header.getUint16(34, true) === 16,
  }
  const wrong = Object.entries(facts).flatMap(([fact, isRight]) => (isRight ? [] : [fact]))
  if (wrong.length) refuse(400, 400, `Not a recording of ours: ${wrong.join(', ')}`)
  return size / 2 / SAMPLE_RATE
}
