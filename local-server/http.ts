import type { Context } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import { z, type ZodType } from 'zod'

export const errorBody = (kivocode: number, kivodesc: string) => ({
  kivocode,
  kivodesc,
  message: kivodesc,
  type: 'error',
})

/** Ends the request with an error in the insurer's form. */
export function refuse(status: ContentfulStatusCode, kivocode: number, kivodesc: string): never {
  throw new HTTPException(status, { res: Response.json(errorBody(kivocode, kivodesc), { status }) })
}

export const found = <Value>(value: Value | null | undefined): Value => value ?? refuse(404, 404, 'NOT_FOUND')

export function checked<Value>(value: unknown, schema: ZodType<Value>): Value {
  const result = schema.safeParse(value)
  if (result.success) return result.data
  const faults = result.error.issues.map(({ path, message }) => `${path.join('.')}: ${message}`)
  return refuse(400, 400, faults.join('; '))
}

/** The request's JSON body, which must fit the schema. */
export const body = async <Value>(c: Context, schema: ZodType<Value>) =>
  checked(await c.req.json().catch(() => undefined), schema)

/**
 * A multipart body: its fields, which must fit the schema, and its files with the names of their parts.
 * `order` holds the names of all parts as they came.
 */
export async function form<Fields>(c: Context, schema: ZodType<Fields>) {
  const parts = await c.req.formData().catch(() => refuse(400, 400, 'Not a form'))
  const fields: Record<string, string> = {}
  const files: [field: string, file: File][] = []
  const order: string[] = []
  for (const [field, value] of parts as unknown as Iterable<[string, string | File]>) {
    order.push(field)
    if (typeof value === 'string') fields[field] = value
    else files.push([field, value])
  }
  return { fields: checked(fields, schema), files, order }
}

/** An id in what was sent: a form or a query holds it as a text. */
export const sentId = z.coerce.number().int().positive()

/** A form's field that holds JSON. */
export const jsonText = z.string().transform((text, check): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    check.addIssue('not JSON')
    return z.NEVER
  }
})

/** Keys that are data (ids, codes in capitals) stay as they are. */
const snakeKey = (key: string) =>
  /^[a-z][a-zA-Z0-9]*$/.test(key)
    ? key.replace(/[A-Z]|(?<=[a-z])\d+/g, (piece) => `_${piece.toLowerCase()}`)
    : key

function snakeCase(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(snakeCase)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [snakeKey(key), snakeCase(inner)]))
}

/** Sample data are written as the app reads them; on the wire they are snake_case. */
export const answer = (value: unknown, status = 200) => Response.json(snakeCase(value ?? null), { status })

/** A table to save, its head first. */
export const csv = (...rows: (string | number)[][]) =>
  new Response(rows.map((row) => row.join(';')).join('\n'), {
    headers: { 'Content-Type': 'text/csv; charset=utf-8' },
  })

/** A day counted from today, so that sample lists never age. */
export function day(offset = 0) {
  const now = new Date()
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + offset))
    .toISOString()
    .slice(0, 10)
}

/** A day of the month that lies `months` from this one. Its day 0 is the last of the month before. */
export function dayOfMonth(months: number, dayInIt = 1) {
  const now = new Date()
  return new Date(Date.UTC(now.getFullYear(), now.getMonth() + months, dayInIt)).toISOString().slice(0, 10)
}

export const randomToken = () => crypto.randomUUID().replaceAll('-', '')
