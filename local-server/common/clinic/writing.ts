/*
 * Takes in what is written to the clinic: a first message, a reply, or a conversation that the app
 * starts in a professional's name. The two routes for a member's messages check consent, read and
 * open the envelope, look for an earlier arrival and only then store. `store` adds the part and
 * lets the staff answer. Conversations, team and staff are shared with the clinic's other areas
 * through `world.state`.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { MedicalConversationSpecialty, MedicalConversationTopic } from '../../../src/api-sdk/clinic/enums'
import { answer, body, checked, refuse } from '../../http'
import type { Area } from '../../world'
import { MAX_UPLOAD_BYTES } from '../uploads'
import { MINUTE } from './booking/clock'
import { byPatient, byProfessional, clinicConversations, type Conversation } from './conversations'
import { openFile, openMessage, openNote } from './envelopes'
import { clinicPatients } from './patients'
import { clinicStaff } from './staff'
import { clinicTeam } from './team'

/**
 * The sender chooses the id, and `known` recognises a repeated message by it.
 */
const partId = z.string().regex(/^[\w-]{1,64}$/)
const subject = {
  specialty: z.enum(MedicalConversationSpecialty).default('general_medicine'),
  topic: z.enum(MedicalConversationTopic).nullish(),
}
/**
 * Strict, so a text that also carries a readable `body` is refused.
 */
const text = z.strictObject({
  part_id: partId,
  internal_encrypted_body: z.string(),
  automated_from_medical_admin_id: z.string().optional(),
})
/**
 * Opens a conversation, so it may also say what it is about and whom it is for.
 */
const firstText = text.extend({
  ...subject,
  internal_encrypted_note: z.string().optional(),
  assignee_id: z.string().optional(),
})
// The field `body` of an upload travels in clear, so it may say nothing.
const upload = z.strictObject({ body: z.literal('image') })
/**
 * An upload has no `part_id`, so `known` has no id to match and a file sent twice is stored twice.
 */
const firstUpload = upload.extend(subject)

/**
 * At least one starter is needed, and none may be empty, so no conversation begins without a
 * message.
 */
const proactive = z.strictObject({
  ...subject,
  source: z.enum(['prevention_assessment', 'health_program']),
  medical_admin_id: z.string().optional(),
  tracking_ref: z.string().optional(),
  starter_messages: z.array(z.string().min(1)).min(1),
  delayed: z.boolean().optional(),
})

/**
 * `envelope` is the file's text as it arrived, still encrypted.
 */
interface Upload {
  filename: string
  contentType: string
  envelope: string
}
/**
 * One loose type for all four schemas, so each field may be missing and the handlers give their
 * own defaults.
 */
type Sent = Partial<z.infer<typeof firstText> & z.infer<typeof upload>> & { file?: Upload }

/** The one file's field bears its name, and its type is that of what the envelope holds. */
async function readAttachment(c: Context, schema: z.ZodType<Sent>): Promise<Sent> {
  const form = Object.entries(await c.req.parseBody())
  // Only the text fields go through the schema. The strict schema would refuse the file's field,
  // whose name varies.
  const fields = checked(Object.fromEntries(form.filter(([, value]) => typeof value === 'string')), schema)
  const [first, second] = form.filter((field): field is [string, File] => typeof field[1] !== 'string')
  // No file and more than one are both refused.
  if (!first || second) return refuse(400, 400, 'NOT_ONE_FILE')
  const [filename, file] = first
  const envelope = await file.text()
  // The limit is held against the opened content, not against the envelope.
  if ((await openFile(envelope)).length > MAX_UPLOAD_BYTES) refuse(413, 413, 'FILE_TOO_LARGE')
  return { ...fields, file: { filename, contentType: file.type, envelope } }
}

async function readMessage(c: Context, asText: z.ZodType<Sent>, asUpload: z.ZodType<Sent>) {
  if (c.req.header('Content-Type')?.startsWith('multipart/')) return readAttachment(c, asUpload)
  const sent = await body(c, asText)
  // The opened text is dropped. The call is here so that an envelope that fails to open ends the
  // request before anything is stored.
  await openMessage(sent.internal_encrypted_body ?? '')
  if (sent.internal_encrypted_note !== undefined) await openNote(sent.internal_encrypted_note)
  return sent
}

/** What a member sends: only with their consent, only encrypted, and each text once. */
export const writing: Area = (world) => {
  const { api } = world
  const { me } = world.state(clinicPatients)
  const conversations = world.state(clinicConversations)
  const team = world.state(clinicTeam)
  const staff = world.state(clinicStaff)

  const writer = (c: Context) => (me(c).hasConsented() ? me(c) : refuse(403, 403, 'CLINIC_CONSENT_MISSING'))

  /** Where a message is that has arrived before. */
  function known(c: Context, sent: Sent) {
    // The search goes by part id alone, so the conversation still has to pass `own` with this
    // request.
    const conversation = conversations.holding(({ id }) => id === sent.part_id)
    return conversation && conversations.own(c, () => conversation)
  }

  /** A health programme writes in its coach's name. */
  function authorOf(c: Context, { automated_from_medical_admin_id: coachId }: Sent) {
    return coachId ? byProfessional(team.byId(coachId)) : byPatient(me(c))
  }

  async function store(c: Context, conversation: Conversation, sent: Sent) {
    const { file } = sent
    const part = conversations.add(conversation, {
      ...authorOf(c, sent),
      id: sent.part_id,
      body: file ? 'image' : null,
      internalEncryptedBody: sent.internal_encrypted_body ?? null,
      attachments: file ? [conversations.attach(file.filename, file.contentType, file.envelope)] : [],
    })
    conversation.hasBeenClosedByMedicalAdmin = false
    // Only a member's message gets an answer, not a coach's. At the 'instant' pace it is posted
    // before this request returns; at 'natural' only the timers are set by then.
    if (part.authorType === 'user') await staff.respond(conversation)
    return answer({ id: conversation.id }, 201)
  }

  api.post('/clinic/member_conversations/', async (c) => {
    const patient = writer(c)
    const sent = await readMessage(c, firstText, firstUpload)
    // Comes before the check for closed specialties, so a message sent again still finds its
    // conversation if the specialty has closed since.
    const earlier = known(c, sent)
    if (earlier) return answer({ id: earlier.id })

    const { specialty = 'general_medicine', topic, assignee_id, internal_encrypted_note: note } = sent
    if (team.closed.has(specialty)) refuse(409, 409, 'SPECIALTY_UNAVAILABLE')
    // Going through `byId` ties the assignee to someone in the team.
    const assigneeId = assignee_id ? team.byId(assignee_id).id : undefined
    // The assistant joins only if the member writes in person; a coach's message goes without it.
    const isWithAssistant = authorOf(c, sent).authorType === 'user' && patient.hasAssistant(specialty)
    return store(
      c,
      conversations.open({ patient, specialty, topic, note, assigneeId, isWithAssistant }),
      sent,
    )
  })

  api.post('/clinic/member_conversations/:id/reply', async (c) => {
    const conversation = conversations.mine(c)
    // Called for its refusal only.
    writer(c)
    const sent = await readMessage(c, text, upload)
    const earlier = known(c, sent)
    return earlier ? answer({ id: earlier.id }) : store(c, conversation, sent)
  })

  api.post('/clinic/member_conversations/create_proactive_conversation', async (c) => {
    const patient = me(c)
    const sent = await body(c, proactive)
    const { specialty, topic, medical_admin_id, tracking_ref, starter_messages } = sent
    const author = byProfessional(medical_admin_id ? team.byId(medical_admin_id) : team.onDuty(specialty))
    // Both must agree: with the setting at 'at_once', a conversation asked for with `delayed`
    // shows right away.
    const isLate = sent.delayed && staff.settings.delayed === 'after_a_minute'
    const conversation = conversations.open({
      patient,
      specialty,
      topic,
      trackingRef: tracking_ref,
      showsFrom: isLate ? Date.now() + MINUTE : undefined,
    })
    // Starters are kept as readable `body` text, in the order given, and call for no answer from
    // the staff.
    for (const starter of starter_messages) conversations.add(conversation, { ...author, body: starter })
    return answer({ id: conversation.id }, 201)
  })
}
