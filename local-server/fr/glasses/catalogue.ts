import type { Context } from 'hono'
import { answer } from '../../http'
import { frames } from './frames'

/** What is sold now: `const catalogue = world.state(frFrames)`. */
export const frFrames = () => [...frames]

/** Answers with frames. Their pictures get the address under which this request reached the server. */
export const showFrames = (c: Context, value: unknown) =>
  answer(
    JSON.parse(JSON.stringify(value), (key, inner: unknown) =>
      key.endsWith('Uri') && inner ? new URL(`/outside/media/${String(inner)}.svg`, c.req.url).href : inner,
    ),
  )
