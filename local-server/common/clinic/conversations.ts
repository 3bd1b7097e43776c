/*
 * Holds the clinic's conversations in memory and decides who may reach them. Routes get a member's
 * conversation through the checks on its owner and its hour, while the clinic's own controls go
 * straight to the stored objects. New parts go through one method that stores them and announces
 * the change on the live channel. Attachments are kept apart from their parts, as envelopes by id,
 * so erasing a part must also clear those.
 */
import type { Context } from 'hono'
import type {
  MedicalAdmin,
  MedicalConversationAttachment,
  MedicalConversationData,
  MedicalConversationPartData,
} from '../../../src/api-sdk/clinic/records'
import { found, randomToken } from '../../http'
import { liveService } from '../../outside/liveService'
import { forbidden, type World } from '../../world'
import { clinicPatients, type Patient } from './patients'
import type { Rating } from './ratings'

export type Part = MedicalConversationPartData
/**
 * Only the kind of author is required; any other field of a part can come along and ends up in it.
 */
export type Author = Pick<Part, 'authorType'> & Partial<Part>

export interface Conversation extends Pick<MedicalConversationData, 'id' | 'specialty' | 'topic'> {
  /**
   * Compared by identity, so it must be the very object that clinicPatients holds.
   */
  patient: Patient
  parts: Part[]
  lastViewedByUser?: string
  hasBeenClosedByMedicalAdmin?: boolean
  trackingRef?: string
  /** The member doesn't find it before, in milliseconds. */
  showsFrom?: number
  assigneeId?: string
  /** An envelope for the doctors alone. */
  note?: string
  /** Until the member declines the assistant, or a professional writes. */
  isWithAssistant?: boolean
  /** What the member last let the assistant read. */
  readByAssistant?: string[]
  ratings: Rating[]
}

type Opening = Omit<Conversation, 'id' | 'parts' | 'ratings'>

export const ASSISTANT_ID = 'doctor_ai'

export const channelOf = ({ id }: Conversation) => `private-medical-chat-conversation-${id}`

export const byPatient = ({ user }: Patient): Author => ({ authorType: 'user', authorId: user.id })

export const byProfessional = ({ id, firstName, lastName, isDoctor }: MedicalAdmin): Author => ({
  authorType: 'medical_admin',
  authorId: id,
  authorFirstName: firstName,
  authorLastName: lastName,
  medicalAdminIsDoctor: isDoctor,
})

/**
 * Given fields replace the defaults. The id is settled after the spread, because an id passed as
 * undefined would otherwise erase the generated one.
 */
export const newPart = (fields: Author): Part => ({
  partType: 'message',
  createdAt: new Date().toISOString(),
  attachments: [],
  deleted: false,
  ...fields,
  id: fields.id ?? crypto.randomUUID(),
})

/** What the app is told of a conversation. */
export function toRecord(conversation: Conversation): MedicalConversationData {
  const { id, specialty, topic, parts, lastViewedByUser, trackingRef } = conversation
  return {
    id,
    specialty,
    topic: topic ?? null,
    trackingRef: trackingRef ?? null,
    lastMessageTime: parts.at(-1)?.createdAt ?? null,
    lastViewedByUser: lastViewedByUser ?? null,
    hasBeenClosedByMedicalAdmin: !!conversation.hasBeenClosedByMedicalAdmin,
    hasPendingRating: parts.some(({ partType }) => partType === 'rating'),
    medicalConversationParts: parts,
  }
}

/** Every conversation, and who may see it: `const conversations = world.state(clinicConversations)`. */
export function clinicConversations(world: World) {
  const { me } = world.state(clinicPatients)
  const live = world.state(liveService)
  const stored = new Map<string, Conversation>()
  /** The envelopes of the attachments. */
  const files = new Map<string, string>()
  let lastId = 0

  const all = () => [...stored.values()]
  // Without showsFrom, the conversation shows at once.
  const isShown = ({ showsFrom = 0 }: Conversation) => showsFrom <= Date.now()
  const byId = (id: string | undefined) => found(stored.get(id ?? ''))

  /** Refuses a stranger's conversation. */
  function own(c: Context, find: () => Conversation | undefined) {
    // A stranger is refused before the hour is looked at. The owner of a conversation that doesn't
    // show yet gets the same answer as for one that doesn't exist.
    const patient = me(c)
    const conversation = found(find())
    if (conversation.patient !== patient) forbidden()
    return found(isShown(conversation) ? conversation : undefined)
  }

  const announce = (conversation: Conversation, sourceUserId: string) =>
    live.trigger(channelOf(conversation), 'conversation-updated', { source_user_id: sourceUserId })

  /** The part keeps its place, without anything that it held. */
  function erase(part: Part) {
    // The envelopes go first: once the list of attachments is emptied, their ids are lost.
    for (const { id } of part.attachments) files.delete(id)
    Object.assign(part, { deleted: true, body: null, internalEncryptedBody: null, attachments: [] })
  }

  return {
    all,
    byId,
    files,
    own,
    announce,
    erase,
    of: (patient: Patient) => all().filter((one) => one.patient === patient && isShown(one)),
    mine: (c: Context, id = c.req.param('id')) => own(c, () => byId(id)),
    holding: (isIt: (part: Part) => boolean) => all().find(({ parts }) => parts.some(isIt)),

    open(opening: Opening) {
      // The id comes from a counter that never goes back, so the id of a removed conversation
      // isn't given again.
      const conversation: Conversation = { ...opening, id: `mc-${++lastId}`, parts: [], ratings: [] }
      stored.set(conversation.id, conversation)
      return conversation
    },

    /** Stores a part, and tells whoever has the conversation open. */
    add(conversation: Conversation, fields: Author) {
      const part = newPart(fields)
      conversation.parts.push(part)
      // From a professional's first message on, the conversation is no longer with the assistant.
      // Parts by the bot or the assistant leave this as it is.
      if (part.authorType === 'medical_admin') conversation.isWithAssistant = false
      const isOwn = part.authorType === 'user'
      // Members are named by account id, not by the user id that their parts carry. A part without
      // an author id, such as a rating card, is announced as coming from "clinic".
      announce(conversation, isOwn ? String(conversation.patient.accountId) : (part.authorId ?? 'clinic'))
      return part
    },

    attach(filename: string, contentType: string, envelope: string): MedicalConversationAttachment {
      // Only the envelope is stored here. The caller must put the returned record in a part, or
      // nothing will lead to the file.
      const id = `file-${randomToken()}`
      files.set(id, envelope)
      return { id, filename, contentType, isInternallyEncrypted: true }
    },

    remove(conversation: Conversation) {
      // Erasing each part first clears its files; deleting the conversation alone would leave
      // their envelopes behind.
      conversation.parts.forEach(erase)
      stored.delete(conversation.id)
    },
  }
}
