import type { Context } from 'hono'
import { toWav } from '../../../src/platform/wav'
import { portrait } from '../../common/clinic/portraits'
import { found } from '../../http'
import type { Area } from '../../world'
import { drawing } from './pictures/drawings'
import { film } from './film'

type Bytes = Uint8Array<ArrayBuffer>

/** Players ask for a part of a long file when the member jumps ahead. */
function answerPart(c: Context, bytes: Bytes, type: string) {
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes', 'Access-Control-Allow-Origin': '*' }
  const [, from, to] = c.req.header('Range')?.match(/^bytes=(\d+)-(\d*)$/) ?? []
  if (!from) return c.body(bytes, 200, headers)
  const end = Math.min(to ? Number(to) : Infinity, bytes.length - 1)
  return c.body(bytes.slice(Number(from), end + 1), 206, {
    ...headers,
    'Content-Range': `bytes ${from}-${end}/${bytes.length}`,
  })
}

const SAMPLE_RATE = 4000

/** A low hum that swells and fades every eight seconds. */
function hum(seconds: number) {
  const samples = Int16Array.from({ length: seconds * SAMPLE_RATE }, (_, index) => {
    const time = index / SAMPLE_RATE
    return 1500 * Math.sin(2 * Math.PI * 110 * time) * Math.sin((Math.PI * time) / 8) ** 2
  })
  return toWav([samples], SAMPLE_RATE).bytes
}
const hums = new Map<number, Bytes>()

/** They fit any film, as all films show the same. */
const subtitles: Record<string, string[]> = {
  fr: [
    'Inspirez quand le soleil grandit.',
    'Expirez quand il se retire.',
    'Encore une fois, à votre rythme.',
    'Revenez-y quand vous voulez.',
  ],
  en: [
    'Breathe in as the sun grows.',
    'Breathe out as it draws back.',
    'Once more, at your own pace.',
    'Come back whenever you like.',
  ],
}

function writeSubtitles(lines: string[]) {
  const time = (seconds: number) => `00:00:${String(seconds).padStart(2, '0')}.000`
  const cues = lines.map((text, index) => `${time(index * 5)} --> ${time(index * 5 + 4)}\n${text}\n`)
  return ['WEBVTT\n', ...cues].join('\n')
}

/** The pictures, sounds and films of the editors' content, under any name. */
export const media: Area = (world) => {
  world.outside.get('/media/:file', (c) => {
    const [, name = '', type] = c.req.param('file').match(/^([\w.-]+)\.(\w+)$/) ?? []
    if (type === 'svg')
      return c.body(found(drawing(name, c.req.query('w'), c.req.query('h')) ?? portrait(name)), 200, {
        'Content-Type': 'image/svg+xml',
        'Cache-Control': 'max-age=3600',
      })
    if (type === 'wav') {
      const seconds = Math.min(Number(c.req.query('seconds')) || 20, 1800)
      const bytes = hums.get(seconds) ?? (hum(seconds) as Bytes)
      hums.set(seconds, bytes)
      return answerPart(c, bytes, 'audio/wav')
    }
    if (type === 'mp4') return answerPart(c, film, 'video/mp4')
    if (type === 'vtt')
      return c.body(writeSubtitles(found(subtitles[name.slice(-2)])), 200, {
        'Content-Type': 'text/vtt',
        'Access-Control-Allow-Origin': '*',
      })
    return c.notFound()
  })
}
