import { liveService } from '../../outside/liveService'
import type { World } from '../../world'
import { channelOf, clinicConversations, type Conversation, type Part } from './conversations'
import { openMessage, openNote } from './envelopes'

/** Opening an envelope is slow, and a journey may ask many times. */
const opened = new WeakMap<Part, Promise<string>>()

function textOf(part: Part) {
  if (!part.internalEncryptedBody) return part.body ?? null
  if (!opened.has(part)) opened.set(part, openMessage(part.internalEncryptedBody))
  return opened.get(part) ?? null
}

/** A conversation as the server holds it, and beside each envelope what the doctors' key makes of it. */
export async function held(world: World, conversation: Conversation) {
  const { patient, parts, note, ...fields } = conversation
  const { files } = world.state(clinicConversations)
  const live = world.state(liveService)
  const channel = channelOf(conversation)
  const heldPart = async (part: Part) => ({
    ...part,
    text: await textOf(part),
    attachments: part.attachments.map((file) => ({ ...file, envelope: files.get(file.id) })),
  })
  return {
    ...fields,
    memberId: patient.accountId,
    member: patient.user,
    note: note ? await openNote(note) : null,
    parts: await Promise.all(parts.map(heldPart)),
    listeners: live.listeners(channel),
    /** The member's typing notices. */
    heard: live.heard.filter((said) => said.channel === channel).map(({ data }) => data),
  }
}

export type HeldConversation = Awaited<ReturnType<typeof held>>
