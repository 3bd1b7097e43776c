import type { Context, MiddlewareHandler, Next } from 'hono'
import { z } from 'zod'
import { errorBody, found } from './http'

export const faultSchema = z.strictObject({
  /** Without "/api" and without a query; "*" stands for any text. */
  path: z.string(),
  method: z.string().optional(),
  /** An error in the insurer's form, with `kivocode` if one is given. */
  status: z.number().optional(),
  kivocode: z.number().optional(),
  /** Replaces the answer. */
  body: z.json().optional(),
  /** Milliseconds to wait first. */
  delay: z.number().optional(),
  /** A name: requests wait until `POST /local/release/<name>`. */
  hold: z.string().optional(),
  /**
   * Resets the connection: before the body is read, after its first piece, in place of the answer, or within the answer.
   * A browser may repeat a request by itself while it has no answer at all, which only the last place rules out.
   */
  cut: z.enum(['before', 'middle', 'after', 'answer']).optional(),
  /** How many requests it hits; without it, all. */
  times: z.number().optional(),
})
export type Fault = z.infer<typeof faultSchema>

const matches = (pattern: string, path: string) =>
  new RegExp(`^${pattern.replace(/[^\w*]/g, '\\$&').replaceAll('*', '.*')}$`).test(path)

/** What each fault holds back, as the functions that let it go on. */
const held = new WeakMap<Fault, (() => void)[]>()

const untilReleased = (fault: Fault) =>
  new Promise<void>((goOn) => held.set(fault, [...(held.get(fault) ?? []), goOn]))

/** Lets the requests of a hold go on, and holds no later ones. */
export function release(faults: Fault[], name: string) {
  const fault = found(faults.findLast(({ hold }) => hold === name))
  fault.times = 0
  fault.hold = undefined
  for (const goOn of held.get(fault) ?? []) goOn()
  return {}
}

/** What only a server on a port has. */
export interface Line {
  reset(): void
}

/** An answer that breaks off once its first piece has left. */
const beginning = (breakOff: () => void) =>
  new ReadableStream({
    start(controller) {
      controller.enqueue(new TextEncoder().encode('{'))
      setTimeout(breakOff, 50)
    },
  })

/** With a `hold`, the line stalls at the place of the cut first. Without a socket, a gateway reports the loss. */
async function cutLine(c: Context, next: Next, fault: Fault) {
  if (fault.cut === 'middle') await c.req.raw.body?.getReader().read()
  if (fault.cut === 'after' || fault.cut === 'answer') await next()
  if (fault.hold) await untilReleased(fault)
  const line: Line | undefined = c.env
  if (line && fault.cut === 'answer') {
    c.res = new Response(
      beginning(() => line.reset()),
      { headers: { 'Content-Type': 'application/json' } },
    )
    return
  }
  line?.reset()
  c.res = Response.json(errorBody(502, 'CUT'), { status: 502 })
}

export const applyFaults =
  (faults: Fault[]): MiddlewareHandler =>
  async (c, next) => {
    const path = c.req.path.replace(/^\/api/, '')
    const fault = faults.findLast(
      (fault) =>
        fault.times !== 0 && (fault.method ?? c.req.method) === c.req.method && matches(fault.path, path),
    )
    if (!fault) return next()
    if (fault.times) fault.times--
    if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay))
    if (fault.cut) return cutLine(c, next, fault)
    if (fault.hold) await untilReleased(fault)
    const { status, kivocode, body } = fault
    if (body !== undefined) return Response.json(body, { status })
    return status ? Response.json(errorBody(kivocode ?? status, 'FAULT'), { status }) : next()
  }
