import type { Context } from 'hono'
import { toWav } from '../../../src/platform/wav'
import { found } from '../../http'
import type { Area } from '../../world'
import { drawing } from './drawings'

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

/** The pictures, sounds and films of the editors' content. */
export const media: Area = (world) => {
  world.outside.get('/media/:file', (c) => {
    const [, name = '', type] = c.req.param('file').match(/^([\w.-]+)\.(\w+)$/) ?? []
    if (type === 'svg')
      return c.body(found(drawing(name)), 200, {
        'Content-Type': 'image/svg+xml',
        'Cache-Control': 'max-age=3600',
      })
    if (type === 'wav') {
      const seconds = Math.min(Number(c.req.query('seconds')) || 20, 1800)
      const bytes = hums.get(seconds) ?? (hum(seconds) as Bytes)
      hums.set(seconds, bytes)
      return answerPart(c, bytes, 'audio/wav')
    }
    return c.notFound()
  })
}
