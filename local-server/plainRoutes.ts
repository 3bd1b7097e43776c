import type { Context, Hono } from 'hono'
import type { ZodType } from 'zod'
import { answer, body } from './http'

interface PlainRoutes {
  /** The answer: a list or a record. */
  [read: `GET ${string}`]: object
  /** What the body must fit: `z.undefined()` where there is none. It is answered by an id. */
  [write: `${'POST' | 'PATCH' | 'DELETE'} ${string}`]: ZodType
}

/** Routes that keep nothing, for what nobody reads again. `check` refuses whoever may not use the path. */
export function plainRoutes(api: Hono, check: (c: Context) => unknown, routes: PlainRoutes) {
  for (const [route, given] of Object.entries(routes) as [string, object][]) {
    const [method = '', path = ''] = route.split(' ')
    api.on(method, path, async (c) => {
      check(c)
      if (method === 'GET') return answer(given)
      await body(c, given as ZodType)
      return answer({ id: 1 })
    })
  }
}
