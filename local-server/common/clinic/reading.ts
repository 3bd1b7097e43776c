/*
 * Answers a member's requests about their conversations: lists and counts, marking as viewed,
 * deletion, attachments and permission to listen to a live channel. Each route narrows to what
 * belongs to the caller, through of, mine or own on the shared clinicConversations state. Changes
 * are made to the stored objects, so the next read shows them.
 */
import { z } from 'zod'
import { answer, body, found } from '../../http'
import { liveService } from '../../outside/liveService'
import { forbidden, type Area } from '../../world'
import { fileAnswer } from '../uploads'
import { channelOf, clinicConversations, toRecord, type Conversation, type Part } from './conversations'
import { clinicPatients } from './patients'

const PARTS_IN_LIST = 20

/**
 * Of 25 parts the list carries the 6th to the 25th; a conversation with 20 or fewer carries them
 * all.
 */
function toListItem(conversation: Conversation) {
  return { ...toRecord(conversation), medicalConversationParts: conversation.parts.slice(-PARTS_IN_LIST) }
}

/**
 * Rating cards are skipped, so one that follows a professional's message doesn't hide it. A
 * conversation with no other parts, or whose newest is by anyone else, counts as seen.
 */
function isUnseen({ parts, lastViewedByUser }: Conversation) {
  const newest = parts.findLast(({ partType }) => partType !== 'rating')
  if (newest?.authorType !== 'medical_admin') return false
  // The times are parsed because the viewed one may carry an offset: 10:00+02:00 is earlier than
  // 09:00Z, though as text it sorts later. Equal times count as seen.
  return !lastViewedByUser || Date.parse(newest.createdAt) > Date.parse(lastViewedByUser)
}

const viewing = z.strictObject({ last_viewed_by_user: z.iso.datetime({ offset: true }) })
const subscription = z.strictObject({ socket_id: z.string().regex(/^\d+\.\d+$/), channel_name: z.string() })

/** A member reads, follows and deletes their own conversations. None of it needs their consent. */
export const reading: Area = (world) => {
  const { api } = world
  const { me } = world.state(clinicPatients)
  const conversations = world.state(clinicConversations)

  api.get('/clinic/member_conversations/for_list', (c) => answer(conversations.of(me(c)).map(toListItem)))

  api.get('/clinic/member_conversations/count', (c) => answer({ count: conversations.of(me(c)).length }))

  api.get('/clinic/member_conversations/not_seen', (c) =>
    answer({ count: conversations.of(me(c)).filter(isUnseen).length }),
  )

  // Registered after for_list, count and not_seen, since routes match in order and :id would take
  // those words as ids.
  api.get('/clinic/member_conversations/:id', (c) => answer(toRecord(conversations.mine(c))))

  api.patch('/clinic/member_conversations/:id', async (c) => {
    const conversation = conversations.mine(c)
    conversation.lastViewedByUser = (await body(c, viewing)).last_viewed_by_user
    return answer({})
  })

  api.delete('/clinic/member_conversations/:id', (c) => {
    conversations.remove(conversations.mine(c))
    return answer({})
  })

  api.delete('/clinic/member_conversation_parts/:id', (c) => {
    // The same test finds the conversation that holds the part, and then the part within it.
    const isIt = ({ id }: Part) => id === c.req.param('id')
    const { parts } = conversations.own(c, () => conversations.holding(isIt))
    const part = found(parts.find(isIt))
    // A rating card that is closed goes as one that is answered does.
    if (part.partType === 'rating') parts.splice(parts.indexOf(part), 1)
    else if (part.authorType === 'user') conversations.erase(part)
    else forbidden()
    return answer({})
  })

  api.get('/clinic/medical_conversation_attachments/:id', (c) => {
    const id = c.req.param('id')
    conversations.own(c, () => conversations.holding((part) => part.attachments.some((one) => one.id === id)))
    return fileAnswer(found(conversations.files.get(id)), 'application/octet-stream')
  })

  api.post('/clinic/member_conversations/pusher_auth', async (c) => {
    const channels = conversations.of(me(c)).map(channelOf)
    const { socket_id, channel_name } = await body(c, subscription)
    if (!channels.includes(channel_name)) forbidden()
    return answer({ auth: world.state(liveService).sign(socket_id, channel_name) })
  })
}
