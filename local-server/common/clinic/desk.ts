/*
 * Carries out what a professional can do in a conversation when the clinic's controls ask for it.
 * Each action gets a stored conversation and an unchecked request, which it validates itself if it
 * takes options. Text and files are sealed before they are posted, in the patient's language, and
 * most actions go through the staff's post. Those that change or add parts directly announce the
 * conversation themselves.
 */
import { z } from 'zod'
import {
  MedicalConversationPartSuggestionType,
  MedicalConversationSpecialty,
} from '../../../src/api-sdk/clinic/enums'
import { checked, found } from '../../http'
import { notify } from '../../outside/pushService'
import type { World } from '../../world'
import { byPatient, clinicConversations, newPart, type Conversation } from './conversations'
import { seal } from './envelopes'
import { sampleFiles } from './sampleFiles'
import { clinicStaff } from './staff'
import { words } from './words'

type Action = (conversation: Conversation, asked: unknown) => object | void | Promise<object | void>

const answering = z.strictObject({ text: z.string().optional() })
const typing = z.strictObject({ isTyping: z.boolean().default(true) })
const suggesting = z.strictObject({ type: z.enum(MedicalConversationPartSuggestionType) })
/**
 * At least 1, so that fill never divides by zero. An empty request gives 500.
 */
const filling = z.strictObject({ count: z.int().min(1).max(2000).default(500) })
const redirecting = z.strictObject({
  specialty: z.enum(MedicalConversationSpecialty).default('physiotherapy'),
  status: z.enum(['direct', 'resolved']).default('direct'),
})

const THERAPISTS = [{ medicalAdminId: 'ma-3' }, { medicalAdminId: 'ma-4' }]

/** What a professional can do in a conversation, on request. */
export function deskActions(world: World): Record<string, Action> {
  const conversations = world.state(clinicConversations)
  const { cancelAnswer, doctorOf, dueFrom, post, type, written } = world.state(clinicStaff)
  const said = ({ patient }: Conversation) => words[patient.language]

  // Makes an action for one kind of file. The kind picks both the sample and its file name in the
  // patient's language.
  const attach = (kind: keyof typeof sampleFiles) => async (conversation: Conversation) => {
    const { contentType, make } = sampleFiles[kind]
    const envelope = await seal(world, conversation.patient, await make(said(conversation)))
    const attachments = [conversations.attach(said(conversation)[kind], contentType, envelope)]
    return post(conversation, { ...doctorOf(conversation), attachments })
  }

  return {
    picture: attach('picture'),
    voice: attach('voice'),
    document: attach('document'),

    async answer(conversation, asked) {
      const { text } = checked(asked, answering)
      // Withdraws the answer that was on its way, so that it doesn't come on top of this one.
      cancelAnswer(conversation)
      // An empty text counts as none. The author and words then come from dueFrom, and the author
      // may be the assistant; a given text is always the doctor's.
      const due = text ? ([doctorOf(conversation), text] as const) : await dueFrom(conversation)
      return post(conversation, await written(conversation, due[0], due[1]))
    },

    async typing(conversation, asked) {
      const [author] = await dueFrom(conversation)
      type(conversation, author, checked(asked, typing).isTyping)
    },

    suggestion(conversation, asked) {
      const suggestionType = checked(asked, suggesting).type
      // Only the therapist card names people; the other types carry null.
      const suggestionMetadata = suggestionType === 'therapist' ? THERAPISTS : null
      return post(conversation, {
        ...doctorOf(conversation),
        partType: 'suggestion',
        suggestionType,
        suggestionMetadata,
      })
    },

    verify: (conversation) => post(conversation, { ...doctorOf(conversation), partType: 'ai_verified' }),

    erase(conversation) {
      // Parts that were already erased this way are passed over, so asking again goes one message
      // further back. With none left, the request is refused.
      const part = found(
        conversation.parts.findLast(
          (one) => one.authorType === 'medical_admin' && !one.deletedByMedicalAdmin,
        ),
      )
      // Has to come before the assignment below, because it marks the part as deleted by the
      // member. The author's names survive it and can still be read afterwards.
      conversations.erase(part)
      const { authorFirstName: firstName, authorLastName: lastName, medicalAdminIsDoctor: isDoctor } = part
      // `deleted` is for what members take back themselves.
      Object.assign(part, { deleted: false, deletedByMedicalAdmin: { firstName, lastName, isDoctor } })
      conversations.announce(conversation, found(part.authorId))
    },

    async redirect(conversation, asked) {
      const { specialty, status } = checked(asked, redirecting)
      // Written now but posted last, since the card must carry the id of the conversation opened
      // in between. Its author's names are also copied into the redirection.
      const part = await written(conversation, doctorOf(conversation), said(conversation).redirection)
      const next = conversations.open({ patient: conversation.patient, specialty })
      post(next, await written(next, doctorOf(next), said(next).takeOver))
      post(conversation, {
        ...part,
        redirection: {
          status,
          specialty,
          openedMedicalConversationId: next.id,
          redirectedByMedicalAdminFirstName: part.authorFirstName,
          redirectedByMedicalAdminLastName: part.authorLastName,
          redirectedByMedicalAdminIsDoctor: !!part.medicalAdminIsDoctor,
        },
      })
      return { id: next.id }
    },

    close(conversation) {
      conversation.hasBeenClosedByMedicalAdmin = true
      // This part is what makes toRecord report a pending rating.
      return conversations.add(conversation, { authorType: 'bot', partType: 'rating' })
    },

    notify(conversation) {
      const { id, topic = null } = conversation
      const data = {
        name: 'medical_conversation_response_push_notification',
        medical_conversation_id: id,
        topic,
      }
      notify(world, { title: 'Kivo', body: said(conversation).notification, data })
    },

    /** Member and doctor take turns, between the newest message and now. */
    async fill(conversation, asked) {
      const { count } = checked(asked, filling)
      const [member, doctor] = [byPatient(conversation.patient), doctorOf(conversation)]
      // Needs at least one message to start from; an empty conversation is refused.
      const from = Date.parse(found(conversation.parts.at(-1)).createdAt)
      // With the newest message 1000 seconds old and a count of 500, the step is 2 seconds:
      // message 1 falls 2 seconds after it, and message 500 at the present moment.
      const step = (Date.now() - from) / count
      const message = async (number: number) => {
        // Odd numbers are the member's and even ones the doctor's, so the member begins.
        const [author, text] =
          number % 2 ? [member, said(conversation).news] : [doctor, said(conversation).noted]
        const createdAt = new Date(from + number * step).toISOString()
        return newPart(await written(conversation, { ...author, createdAt }, `${number}. ${text}`))
      }
      // Pushed together rather than through add, which would announce each message. Promise.all
      // keeps the numbers in order, whichever is sealed first, and nothing is stored if one fails.
      conversation.parts.push(
        ...(await Promise.all(Array.from({ length: count }, (_, at) => message(at + 1)))),
      )
      conversations.announce(conversation, found(doctor.authorId))
    },
  }
}
