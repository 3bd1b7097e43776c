import type { MiddlewareHandler } from 'hono'
import { z } from 'zod'
import { errorBody } from './http'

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
  /** How many requests it hits; without it, all. */
  times: z.number().optional(),
})
export type Fault = z.infer<typeof faultSchema>

const matches = (pattern: string, path: string) =>
  new RegExp(`^${pattern.replace(/[^\w*]/g, '\\$&').replaceAll('*', '.*')}$`).test(path)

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
    const { status, kivocode, body } = fault
    if (body !== undefined) return Response.json(body, { status })
    return status ? Response.json(errorBody(kivocode ?? status, 'FAULT'), { status }) : next()
  }
