import { liveService } from '../../outside/liveService'
import type { World } from '../../world'
import {
  ASSISTANT_ID,
  byProfessional,
  channelOf,
  clinicConversations,
  type Author,
  type Conversation,
} from './conversations'
import { openMessage, registeredKey, seal } from './envelopes'
import { clinicTeam } from './team'
import { words } from './words'

/** "natural": they type for two seconds. "instant": the answer is there with the message. "still": none comes. */
export const paces = ['natural', 'instant', 'still'] as const

/** When the member finds a conversation that the app has asked for with `delayed`. */
export const delays = ['at_once', 'after_a_minute'] as const

const TYPING_MS = 2000
// A new conversation is subscribed to a moment after it is made, and would miss an earlier notice.
const READING_MS = 600

const assistant: Author = { authorType: 'ai', authorId: ASSISTANT_ID }

/** What a professional says to the member's newest message, which they open with the doctors' key. */
async function replyTo({ patient, parts }: Conversation) {
  const said = words[patient.language]
  const newest = parts.findLast(({ authorType }) => authorType === 'user')
  if (newest?.attachments.length) return said.fileSeen
  const text = newest?.internalEncryptedBody ? await openMessage(newest.internalEncryptedBody) : ''
  if (/^(merci|thank)/i.test(text)) return said.welcome
  return parts.some(({ authorType }) => authorType === 'medical_admin') ? said.followUp : said.answer
}

/** The professionals and the assistant at their desks, for `world.state`. */
export function clinicStaff(world: World) {
  const conversations = world.state(clinicConversations)
  const team = world.state(clinicTeam)
  const settings = {
    pace: 'natural' as (typeof paces)[number],
    delayed: 'at_once' as (typeof delays)[number],
  }
  const underWay = new Map<Conversation, ReturnType<typeof setTimeout>[]>()

  /** Whoever has written in the conversation stays with it. */
  function doctorOf({ parts, assigneeId, specialty }: Conversation) {
    const id = parts.findLast(({ authorType }) => authorType === 'medical_admin')?.authorId ?? assigneeId
    return byProfessional(id ? team.byId(id) : team.onDuty(specialty))
  }

  function type(conversation: Conversation, { authorId }: Author, isTyping: boolean) {
    const notice = { source_user_id: authorId, is_typing: isTyping }
    world.state(liveService).trigger(channelOf(conversation), 'client-typing-updated', notice)
  }

  function post(conversation: Conversation, part: Author) {
    type(conversation, part, false)
    return conversations.add(conversation, part)
  }

  async function written(conversation: Conversation, author: Author, text: string) {
    return { ...author, internalEncryptedBody: await seal(world, conversation.patient, text) }
  }

  const cancelAnswer = (conversation: Conversation) => underWay.get(conversation)?.forEach(clearTimeout)

  /** Several messages in a row get one answer. */
  async function answerInTime(conversation: Conversation, author: Author, text: string) {
    if (settings.pace === 'still' || !registeredKey(world, conversation.patient)) return
    const part = await written(conversation, author, text)
    cancelAnswer(conversation)
    if (settings.pace === 'instant') return void post(conversation, part)
    underWay.set(conversation, [
      setTimeout(() => type(conversation, author, true), READING_MS),
      setTimeout(() => post(conversation, part), READING_MS + TYPING_MS),
    ])
  }

  const dueFrom = async (conversation: Conversation): Promise<[Author, string]> =>
    conversation.isWithAssistant
      ? // It can't read what is written for the doctors, so it asks the member each time.
        [assistant, words[conversation.patient.language].assistantAsks]
      : [doctorOf(conversation), await replyTo(conversation)]

  return {
    settings,
    doctorOf,
    type,
    post,
    written,
    dueFrom,
    cancelAnswer,
    respond: async (conversation: Conversation) =>
      answerInTime(conversation, ...(await dueFrom(conversation))),
    respondAsAssistant: (conversation: Conversation) =>
      answerInTime(conversation, assistant, words[conversation.patient.language].assistantAnswers),
  }
}
