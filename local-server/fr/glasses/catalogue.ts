import type { Context } from 'hono'
import { answer } from '../../http'
import { english } from './english'
import { frames } from './frames'

/** What is sold now: `const catalogue = world.state(frFrames)`. */
export const frFrames = () => [...frames]

const WRITTEN = new Set([
  'colorName',
  'description',
  'feedback',
  'label',
  'manufacturingCountry',
  'material',
  'subtitle',
  'text',
  'title',
])

/**
 * Answers with frames or contact lenses, or with what is written about them, in the member's language. Their pictures
 * get the address under which this request reached the server.
 */
export function showOptics(c: Context, value: unknown) {
  const isEnglish = c.req.header('X-APP-LOCALE')?.startsWith('en')
  return answer(
    JSON.parse(JSON.stringify(value), (key, inner: unknown) => {
      if (typeof inner !== 'string' || !inner) return inner
      if (key.endsWith('Uri')) return new URL(`/outside/media/${inner}.svg`, c.req.url).href
      return isEnglish && WRITTEN.has(key) ? (english[inner] ?? inner) : inner
    }),
  )
}
