import { encodeText } from '../../../src/encryption/bytes'
import { toPdf } from '../paper'
import { GLASS_OF_WATER } from './glassOfWater'
import type { Words } from './words'

const RATE = 8000
const NOTES = [392, 440, 494, 587, 494, 440, 392, 392]

/** Four seconds of a soft tune, as a WAV file of 8-bit samples. */
function tune() {
  const samples = NOTES.flatMap((pitch) =>
    Array.from({ length: RATE / 2 }, (_, at) => {
      const fading = 1 - at / (RATE / 2)
      return Math.round(128 + 30 * fading * Math.sin((2 * Math.PI * pitch * at) / RATE))
    }),
  )
  const number = (value: number, size = 4) =>
    Array.from({ length: size }, (_, at) => (value >> (8 * at)) & 255)
  const chunk = (name: string, content: number[]) => [
    ...encodeText(name),
    ...number(content.length),
    ...content,
  ]
  // Uncompressed, one channel; samples and bytes a second; bytes and bits a sample.
  const format = [number(1, 2), number(1, 2), number(RATE), number(RATE), number(1, 2), number(8, 2)].flat()
  return Uint8Array.from(
    chunk('RIFF', [...encodeText('WAVE'), ...chunk('fmt ', format), ...chunk('data', samples)]),
  )
}

const checklist = ({ documentTitle, documentLines }: Words) =>
  toPdf({
    kind: 'checklist',
    title: documentTitle,
    issuer: ['Kivo'],
    facts: [],
    rows: documentLines.map((line) => [line]),
  })

/** What a professional can attach. */
export const sampleFiles = {
  picture: {
    contentType: 'image/png',
    make: () => Uint8Array.from(atob(GLASS_OF_WATER), (sign) => sign.charCodeAt(0)),
  },
  voice: { contentType: 'audio/wav', make: tune },
  document: { contentType: 'application/pdf', make: checklist },
}
