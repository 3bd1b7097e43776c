import type { MiddlewareHandler } from 'hono'
import { z } from 'zod'

/**
 * What the insurer's servers may do otherwise than this one, and the app must take as well:
 *
 *   curl -X POST localhost:8080/local/habits -d '{"texts": true, "codes": true, "keyAlgorithm": "argon2id"}'
 *
 * All tests meet them where `LOCAL_HABITS` holds the same text.
 */
export const habitsSchema = z.strictObject({
  /** Ids and numbers come as texts. */
  texts: z.boolean().default(false),
  /** Refusals have other codes, but for those that the app was promised. */
  codes: z.boolean().default(false),
  /** Another name for the way in which a password opens the member's keys. */
  keyAlgorithm: z.string().optional(),
})
type Habits = z.infer<typeof habitsSchema>

export const habitsAtFirst = () => habitsSchema.parse(JSON.parse(process.env.LOCAL_HABITS ?? '{}'))

const PROMISED_CODES = [205, 206, 208, 217, 301, 322, 901, 908]
const EXPIRED = 201

type Change = (value: unknown, key: string) => unknown

function changeAll(value: unknown, change: Change, key = ''): unknown {
  if (Array.isArray(value)) return value.map((one) => changeAll(one, change, key))
  if (typeof value !== 'object' || value === null) return change(value, key)
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, changeAll(one, change, name)]))
}

const asText: Change = (value) => (typeof value === 'number' ? String(value) : value)

/** An id comes back as it was sent. That by which the clinic knows a member was a text all along. */
const asSent: Change = (value, key) =>
  !key.endsWith('app_user_id') && /(^|_)ids?$/.test(key) && typeof value === 'string' && /^\d+$/.test(value)
    ? Number(value)
    : value

const otherCode: Change = (value, key) => {
  if (key !== 'kivocode' || PROMISED_CODES.includes(Number(value))) return value
  return value === EXPIRED ? 206 : Number(value) + 5000
}

/** Answers as those servers would. Where there is nothing to tell, they send no body. */
export const withHabits =
  (habits: Habits): MiddlewareHandler =>
  async (c, next) => {
    if (habits.texts) {
      const read = c.req.json.bind(c.req)
      c.req.json = async <Sent>() => changeAll(await read(), asSent) as Sent
    }
    await next()
    if (!c.res.headers.get('Content-Type')?.includes('application/json')) return
    const { status, headers } = c.res
    const text = await c.res.clone().text()
    if (status === 200 && (text === 'null' || (text === '{}' && c.req.method !== 'GET'))) {
      c.res = new Response(null, { status: 204 })
      return
    }
    const isKeyAlgorithm = habits.keyAlgorithm && c.req.path.endsWith('/encryption/key/algorithm')
    if (!habits.texts && !habits.codes && !isKeyAlgorithm) return
    let answer: unknown = JSON.parse(text)
    if (isKeyAlgorithm) answer = { ...(answer as object), algorithm: habits.keyAlgorithm }
    if (habits.texts && c.res.ok) answer = changeAll(answer, asText)
    if (habits.codes && !c.res.ok) answer = changeAll(answer, otherCode)
    c.res = undefined
    c.res = Response.json(answer, { status, headers })
  }
