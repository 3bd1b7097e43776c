import type { Context } from 'hono'
import { z } from 'zod'
import { body, checked, found, randomToken, refuse } from '../http'
import { forbidden, type Area } from '../world'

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

interface Conversation {
  id: string
  owner: string
  messages: { author: 'member' | 'support'; text: string }[]
}

const text = z.string().trim().min(1)
const sender = z.union([
  z.strictObject({ userId: z.string(), hash: z.string() }),
  z.strictObject({ visitorId: z.string() }),
])
const chatMessage = z.strictObject({ sender, text, conversationId: z.string().optional() })
const memberForm = z.strictObject({
  message_text: z.string(),
  context: z.string(),
  email_type: z.string().optional(),
})
const visitorForm = z.strictObject({ email: z.email(), subject: text, message: text })
const statusChange = z.strictObject({
  sync_status: z.enum(['enabled', 'disabled', 'async_only']).optional(),
  overload: z.strictObject({ is_active: z.boolean(), message: z.string().default('') }).optional(),
})

function parseContext(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    return refuse(400, 400, 'context: not JSON')
  }
}

/**
 * The contact form and the messenger. `GET /local/support` lists what support has received,
 * `POST /local/support/answer` answers `{ conversationId, text }` in the chat,
 * and `POST /local/support/status` sets `{ sync_status, overload: { is_active, message } }`.
 */
export const support: Area = (world) => {
  const received: ReceivedMessage[] = []
  const conversations: Conversation[] = []
  const keptFiles: File[] = []
  const hashes = new Map<string, string>()
  const status = { sync_status: 'enabled', overload: { is_active: false, message: '' } }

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

  function ownerOf(who: z.infer<typeof sender>) {
    if ('visitorId' in who) return `visitor ${who.visitorId}`
    return hashes.get(who.userId) === who.hash ? who.userId : forbidden()
  }

  world.api
    .get('/intercom_configs/sync_status', (c) => c.json({ sync_status: status.sync_status }))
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

  world.outside
    .post('/intercom/conversations', async (c) => {
      const owner = ownerOf((await body(c, z.strictObject({ sender }))).sender)
      return c.json(conversations.filter((conversation) => conversation.owner === owner))
    })
    .post('/intercom/messages', async (c) => {
      const sent = await body(c, chatMessage)
      const owner = ownerOf(sent.sender)
      if (!sent.conversationId) conversations.unshift({ id: randomToken(), owner, messages: [] })
      const conversation = found(
        conversations.find((one) => one.owner === owner && one.id === (sent.conversationId ?? one.id)),
      )
      conversation.messages.push({ author: 'member', text: sent.text })
      const userId = 'userId' in sent.sender ? Number(owner) : undefined
      received.push({ channel: 'chat', userId, conversationId: conversation.id, text: sent.text, files: [] })
      return c.json(conversation)
    })

  world.local
    .get('/support', (c) => c.json(received))
    // As a download: a file that somebody sent must not run as a page of this origin.
    .get('/support/files/:index', async (c) =>
      c.body(await found(keptFiles[Number(c.req.param('index'))]).arrayBuffer(), 200, {
        'Content-Type': 'application/octet-stream',
      }),
    )
    .post('/support/answer', async (c) => {
      const reply = await body(c, z.strictObject({ conversationId: z.string(), text }))
      const { messages } = found(conversations.find(({ id }) => id === reply.conversationId))
      messages.push({ author: 'support', text: reply.text })
      return c.json({})
    })
    .post('/support/status', async (c) => c.json(Object.assign(status, await body(c, statusChange))))
}
