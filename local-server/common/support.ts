/*
 * Plays the support desk: it takes messages by form, chat and visitor email, and answers the app's
 * questions about opening hours, overload and the messenger. The three message routes read their
 * form through `readForm`, which keeps the files, and then append to `received`; a chat also opens
 * a conversation. Those lists and maps are in the world's state, where other areas can reach them,
 * while the files and the status belong to this area alone.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { body, form, found, jsonText, randomToken, refuse } from '../http'
import { type Area } from '../world'

/**
 * Which optional fields are set depends on the channel: `userId` for chat and form,
 * `conversationId` for chat, `email` and `subject` for email.
 */
export interface ReceivedMessage {
  channel: 'chat' | 'form' | 'email'
  text: string
  userId?: number
  conversationId?: string
  context?: unknown
  /** What the app calls the message, such as "CALLBACK". */
  emailType?: string
  email?: string
  subject?: string
  /** `path` gives the bytes. */
  files: { field: string; name: string; type: string; size: number; path: string }[]
}

const text = z.string().trim().min(1)
/**
 * `message_text` may be blank here, because a message can consist of files alone; the route checks
 * that. The other two forms trim their texts and refuse blank ones.
 */
const memberForm = z.strictObject({
  message_text: z.string(),
  context: jsonText,
  email_type: z.string().optional(),
})
const chatForm = z.strictObject({ message: text, context: jsonText })
const origin = z.strictObject({ context: z.record(z.string(), z.json()) })
const visitorForm = z.strictObject({ email: z.email(), subject: text, message: text })
/**
 * Each key is optional, and `Object.assign` copies just those that were sent: `{ is_office_open:
 * false }` leaves the rest as it was. `overload` is replaced whole, so sending it without a
 * `message` resets the message to its default.
 */
const statusChange = z.strictObject({
  sync_status: z.enum(['enabled', 'disabled', 'async_only']).optional(),
  is_office_open: z.boolean().optional(),
  overload: z.strictObject({ is_active: z.boolean(), message: z.string().default('') }).optional(),
})

/** A conversation in the messenger. */
export interface Conversation {
  id: string
  owner: string
  messages: { author: 'member' | 'support'; text: string }[]
}

/**
 * Called to make an empty desk. The maps are keyed by the member's id as text, and `owner` in a
 * conversation has the same form, so numeric ids must be converted before a lookup.
 */
export const supportDesk = () => ({
  /** By any channel. */
  received: [] as ReceivedMessage[],
  /** Newest first. */
  conversations: [] as Conversation[],
  /** They prove each member to the messenger. */
  hashes: new Map<string, string>(),
  /** Where the conversation that a member is about to begin comes from. */
  origins: new Map<string, unknown>(),
})

/**
 * The contact form, and what the messenger needs of the insurer. `GET /local/support` lists what support has
 * received, and `POST /local/support/status` sets `{ sync_status, is_office_open, overload: { is_active, message } }`.
 */
export const support: Area = (world) => {
  const { received, conversations, hashes, origins } = world.state(supportDesk)
  const keptFiles: File[] = []
  const status = { sync_status: 'enabled', is_office_open: true, overload: { is_active: false, message: '' } }

  async function readForm<Fields>(c: Context, schema: z.ZodType<Fields>) {
    const { fields, files } = await form(c, schema)
    const kept = files.map(([field, file]) => {
      // `push` returns the new length, so one less is the file's index: the first file gets
      // `/local/support/files/0`, the third `/local/support/files/2`. Files are never removed, or
      // later paths would point to the wrong one.
      const path = `/local/support/files/${keptFiles.push(file) - 1}`
      return { field, name: file.name, type: file.type, size: file.size, path }
    })
    return { ...fields, files: kept }
  }

  world.api
    .get('/intercom_configs/sync_status', (c) => c.json({ sync_status: status.sync_status }))
    .get('/help_center/is_office_open', (c) => c.json({ is_office_open: status.is_office_open }))
    .get('/intercom_configs/overload_message_status', (c) => c.json(status.overload))
    .get('/users/:userId/intercom_identity_hash/:platform{ios|android|web}', (c) => {
      const userId = String(world.self(c).id)
      // Made at the first request and then kept, so a member gets the same value each time and on
      // each platform. It is random, not computed from the id.
      if (!hashes.has(userId)) hashes.set(userId, randomToken())
      return c.json(hashes.get(userId))
    })
    .post('/users/:userId/send_async_message_to_intercom', async (c) => {
      const userId = world.self(c).id
      const { message_text, email_type, ...rest } = await readForm(c, memberForm)
      // Spaces alone count as empty, but pass when at least one file came along. The text itself
      // is stored untrimmed.
      if (!message_text.trim() && !rest.files.length) refuse(400, 400, 'message_text: empty')
      // `rest` carries `context` and the kept files. The two snake case fields are taken out first
      // so that they don't end up in the record under their old names.
      received.push({ channel: 'form', userId, text: message_text, emailType: email_type, ...rest })
      return c.json({}, 201)
    })
    .post('/users/:userId/send_sync_message_to_intercom', async (c) => {
      const userId = world.self(c).id
      const { message, ...rest } = await readForm(c, chatForm)
      const id = randomToken()
      // `unshift` keeps the newest first, whereas `received` grows at its end. The same id goes
      // into both records and the answer, which ties them together.
      conversations.unshift({ id, owner: String(userId), messages: [{ author: 'member', text: message }] })
      received.push({ channel: 'chat', userId, conversationId: id, text: message, ...rest })
      return c.json({ conversation_id: id }, 201)
    })
    .post('/users/:userId/intercom_message_context', async (c) => {
      // One origin is held for each member, so a later one replaces it.
      origins.set(String(world.self(c).id), (await body(c, origin)).context)
      return c.json({}, 201)
    })
    .post('/users/send_visitor_email_to_intercom', async (c) => {
      // No member is asked for: a visitor is known by the address in the form alone, and `rest`
      // brings it in with the subject.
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
