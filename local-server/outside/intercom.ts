/*
 * Keeps the chat between members or visitors and support. The app's routes work out an owner from
 * the sender and touch only that owner's conversations, while the local answer route finds one by
 * its id alone. Both sides write to the same conversations, held in the support desk's state.
 */
import { z } from 'zod'
import { supportDesk } from '../common/support'
import { body, found, randomToken } from '../http'
import { forbidden, type Area } from '../world'

const text = z.string().trim().min(1)
const sender = z.union([
  z.strictObject({ userId: z.string(), hash: z.string() }),
  z.strictObject({ visitorId: z.string() }),
])
const chatMessage = z.strictObject({ sender, text, conversationId: z.string().optional() })

/** The support messenger. `POST /local/support/answer` answers `{ conversationId, text }` in the chat. */
export const intercom: Area = (world) => {
  const { received, conversations, hashes, origins } = world.state(supportDesk)

  // A visitor's id gets a prefix, which keeps it apart from the bare ids of members. A member must
  // also send the hash that is on record for that id.
  function ownerOf(who: z.infer<typeof sender>) {
    if ('visitorId' in who) return `visitor ${who.visitorId}`
    return hashes.get(who.userId) === who.hash ? who.userId : forbidden()
  }

  world.outside
    .post('/intercom/conversations', async (c) => {
      const owner = ownerOf((await body(c, z.strictObject({ sender }))).sender)
      return c.json(conversations.filter((conversation) => conversation.owner === owner))
    })
    .post('/intercom/messages', async (c) => {
      const sent = await body(c, chatMessage)
      const owner = ownerOf(sent.sender)
      const isNew = !sent.conversationId
      if (isNew) conversations.unshift({ id: randomToken(), owner, messages: [] })
      // A new conversation was just put at the front, so without an id the owner's first match is
      // that one. With an id, the owner must match too.
      const conversation = found(
        conversations.find((one) => one.owner === owner && one.id === (sent.conversationId ?? one.id)),
      )
      conversation.messages.push({ author: 'member', text: sent.text })
      const userId = 'userId' in sent.sender ? Number(owner) : undefined
      // The origin goes along with the first message of a conversation only.
      const context = isNew ? origins.get(owner) : undefined
      const { id: conversationId } = conversation
      received.push({ channel: 'chat', userId, conversationId, text: sent.text, context, files: [] })
      return c.json(conversation)
    })

  world.local.post('/support/answer', async (c) => {
    const reply = await body(c, z.strictObject({ conversationId: z.string(), text }))
    const { messages } = found(conversations.find(({ id }) => id === reply.conversationId))
    messages.push({ author: 'support', text: reply.text })
    return c.json({})
  })
}
