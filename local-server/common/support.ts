import type { Context } from 'hono'
import { z } from 'zod'
import { body, checked, found, randomToken, refuse } from '../http'
import { type Area } from '../world'

export interface ReceivedMessage {
  channel: 'chat' | 'form' | 'email'
  text: string
  userId?: number
  conversationId?: string
  context?: unknown
  email?: string
  subject?: string
  /** `path` gives the bytes. */
  files: { field: string; name: string; type: string; size: number; path: string }[]
}

const text = z.string().trim().min(1)
const memberForm = z.strictObject({
  message_text: z.string(),
  context: z.string(),
  email_type: z.string().optional(),
})
const visitorForm = z.strictObject({ email: z.email(), subject: text, message: text })
const statusChange = z.strictObject({
  sync_status: z.enum(['enabled', 'disabled', 'async_only']).optional(),
  is_office_open: z.boolean().optional(),
  overload: z.strictObject({ is_active: z.boolean(), message: z.string().default('') }).optional(),
})

function parseContext(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    return refuse(400, 400, 'context: not JSON')
  }
}

/** What support has received by any channel, and the hash that proves each member to the messenger. */
export const supportDesk = () => ({ received: [] as ReceivedMessage[], hashes: new Map<string, string>() })

/**
 * The contact form, and what the messenger needs of the insurer. `GET /local/support` lists what support has
 * received, and `POST /local/support/status` sets `{ sync_status, is_office_open, overload: { is_active, message } }`.
 */
export const support: Area = (world) => {
  const { received, hashes } = world.state(supportDesk)
  const keptFiles: File[] = []
  const status = { sync_status: 'enabled', is_office_open: true, overload: { is_active: false, message: '' } }

  async function readForm<Fields>(c: Context, schema: z.ZodType<Fields>) {
    const form = await c.req.formData().catch(() => refuse(400, 400, 'Not a form'))
    const fields: Record<string, string> = {}
    const files: ReceivedMessage['files'] = []
    for (const [field, value] of form as unknown as Iterable<[string, string | File]>) {
      if (typeof value === 'string') fields[field] = value
      else {
        const path = `/local/support/files/${keptFiles.push(value) - 1}`
        files.push({ field, name: value.name, type: value.type, size: value.size, path })
      }
    }
    return { ...checked(fields, schema), files }
  }

  world.api
    .get('/intercom_configs/sync_status', (c) => c.json({ sync_status: status.sync_status }))
    .get('/help_center/is_office_open', (c) => c.json({ is_office_open: status.is_office_open }))
    .get('/intercom_configs/overload_message_status', (c) => c.json(status.overload))
    .get('/users/:userId/intercom_identity_hash/:platform{ios|android}', (c) => {
      const userId = String(world.self(c).id)
      if (!hashes.has(userId)) hashes.set(userId, randomToken())
      return c.json(hashes.get(userId))
    })
    .post('/users/:userId/send_async_message_to_intercom', async (c) => {
      const userId = world.self(c).id
      const { message_text, context, files } = await readForm(c, memberForm)
      if (!message_text.trim() && !files.length) refuse(400, 400, 'message_text: empty')
      received.push({ channel: 'form', userId, text: message_text, context: parseContext(context), files })
      return c.json({}, 201)
    })
    .post('/users/send_visitor_email_to_intercom', async (c) => {
      const { message, ...rest } = await readForm(c, visitorForm)
      received.push({ channel: 'email', text: message, ...rest })
      return c.json({}, 201)
    })

  world.local
    .get('/support', (c) => c.json(received))
    // As a download: a file that somebody sent must not run as a page of this origin.
    .get('/support/files/:index', async (c) =>
      c.body(await found(keptFiles[Number(c.req.param('index'))]).arrayBuffer(), 200, {
        'Content-Type': 'application/octet-stream',
      }),
    )
    .post('/support/status', async (c) => c.json(Object.assign(status, await body(c, statusChange))))
}
