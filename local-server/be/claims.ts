/*
 * Tells the app for whom and with which papers a member can ask for money, then takes the request
 * itself. The POST route checks the person, the papers and the hospital stay before it stores
 * anything, so a refusal there leaves no documents behind. It then adds the documents, records the
 * raw files under `arrivals` and puts the request into the state shared with the other Belgian
 * areas.
 */
import { z } from 'zod'
import { toPdf } from '../common/paper'
import { arrivals, fileAnswer, readParts } from '../common/uploads'
import { answer, checked, day, found, refuse } from '../http'
import { forbidden, type Area } from '../world'
import { toUserDocument } from './documents'
import { beFamilies, toDependent } from './families'
import { CLAIM_REASONS, requiredTypes } from './reasons'
import type { Request } from './records'

/** The type of the document that each part of the form becomes. */
const PART_TYPES = new Map([
  ['insurance_document', 'generic_invoice'],
  ['medical_document', 'prescription'],
  ['mutuality_document', 'mutuality_document'],
  ['dental_form_document', 'dental_form'],
  ['medical_imagery_document', 'medical_imagery'],
  ['detailed_quote_document', 'detailed_quote'],
])

/**
 * Form fields arrive as text: "2103" becomes 2103, while "" and "-1" are refused.
 */
const id = z.string().regex(/^\d+$/).transform(Number)
/**
 * An unknown field is refused. The list of ids must be written without spaces or leading zeros:
 * "[3204,3290]" passes, "[3204, 3290]" doesn't. The text "undefined" is what a form makes of an
 * undefined value, so as a comment it counts as a mistake of the sender.
 */
const requestFields = z.strictObject({
  beneficiary_id: id,
  declared_care_act_type: z.string(),
  existing_documents_ids: z
    .string()
    .regex(/^\[([1-9]\d*(,[1-9]\d*)*)?\]$/)
    .transform((json): number[] => JSON.parse(json)),
  platform: z.enum(['ios', 'android']),
  request_type: z.enum(['claim', 'quote']),
  comment_from_user: z
    .string()
    .refine((text) => text !== 'undefined')
    .optional(),
  hospitalization_declaration_id: id.optional(),
})

const FORM_TITLES = new Map([
  [
    'dental_prosthesis',
    { nl: 'Formulier tandprothese', fr: 'Formulaire prothèse dentaire', en: 'Dental prosthesis form' },
  ],
  [
    'orthodontic_treatment',
    { nl: 'Formulier orthodontie', fr: 'Formulaire orthodontie', en: 'Orthodontics form' },
  ],
])
const FORM_ROWS = {
  nl: ['Patiënt', 'Tandarts', 'Geplande behandeling', 'Datum en handtekening'],
  fr: ['Patient', 'Dentiste', 'Traitement prévu', 'Date et signature'],
  en: ['Patient', 'Dentist', 'Planned treatment', 'Date and signature'],
}

/** Asking for money: for whom, for what, and the request with all its papers. */
export const beClaims: Area = (world) => {
  const families = world.state(beFamilies)
  // These are the shared lists themselves, so change them in place: a new array would be unknown
  // to the other areas.
  const { declarations, documents, requests, mine } = families

  world.api
    .get('/dependents/for_reimbursement', (c) => {
      // Nothing but the exact text "true" adds people whose cover is yet to start. Dates compare
      // as text, which works because year, month and day stand in that order.
      const withFuture = c.req.query('include_future_enrollments') === 'true'
      const people = families.actsFor(families.me(c))
      return answer(people.filter(({ startDate }) => withFuture || startDate <= day()).map(toDependent))
    })
    .get('/reimbursement_request/required_documents_per_type', (c) => {
      families.me(c)
      return answer(CLAIM_REASONS)
    })
    .get('/public_files/dental_forms/:name', async (c) => {
      const lang = checked(c.req.query('lang'), z.enum(['nl', 'fr', 'en']))
      const pdf = await toPdf({
        kind: 'dental_form',
        title: found(FORM_TITLES.get(c.req.param('name')))[lang],
        issuer: ['Kivo'],
        facts: [],
        rows: FORM_ROWS[lang].map((label) => [label, '.'.repeat(70)]),
      })
      return fileAnswer(pdf, 'application/pdf')
    })
    .post('/users/:userId/reimbursement_request_with_documents', async (c) => {
      const member = families.self(c)
      const { fields, parts } = await readParts(c, requestFields)
      const person = families.familyUser(c, fields.beneficiary_id)
      // `includes` compares objects by identity, so `familyUser` and `actsFor` have to return the
      // same records, not copies.
      if (!families.actsFor(member).includes(person)) forbidden()
      if (person.startDate > day()) refuse(400, 400, 'NOT_COVERED_YET')

      const sent = parts.map(({ name, file }) => ({
        name,
        file,
        type: PART_TYPES.get(name) ?? refuse(400, 400, `UNKNOWN_PART: ${name}`),
      }))
      // Being allowed to use a document isn't enough: it must also belong to the person the
      // request is for, so one child's prescription can't serve for another.
      const reused = fields.existing_documents_ids.map((id) => mine(c, documents, id))
      if (reused.some(({ userId }) => userId !== person.user.id)) forbidden()
      // A stay is tied to the insurance profile, not to the user id.
      const stayId = fields.hospitalization_declaration_id
      if (stayId !== undefined && mine(c, declarations, stayId).insuranceProfileId !== person.profile.id)
        forbidden()

      // Sent and reused papers count together. An invoice with a new and a reused prescription
      // makes three types but two distinct ones, and 2 < 3 refuses the request.
      const types = [...sent, ...reused].map(({ type }) => type)
      if (new Set(types).size < types.length) refuse(400, 400, 'DOCUMENT_GIVEN_TWICE')
      // An unknown kind of care gives no list at all, which differs from an empty list: that one
      // passes and requires nothing.
      const required =
        requiredTypes(fields.request_type, fields.declared_care_act_type) ??
        refuse(400, 400, 'UNKNOWN_CARE_ACT_TYPE')
      const missing = required.find((type) => !types.includes(type))
      if (missing) refuse(400, 400, `MISSING_DOCUMENT: ${missing}`)

      // Each document is answered under the name of its form part, such as `insurance_document`,
      // next to `reimbursementRequest`.
      const added = sent.map(({ name, file, type }) => {
        const document = families.addDocument(person, file, { type })
        world.state(arrivals).push({ ...file, id: document.id, path: c.req.path, fields })
        return [name, toUserDocument(document)] as const
      })
      // `userId` is who asks and `beneficiaryId` who received the care. Unblocking checks the
      // first against the caller and the second against the papers.
      const request: Request = {
        id: families.nextId(),
        userId: member.user.id,
        beneficiaryId: person.user.id,
        beneficiaryFirstName: person.user.firstName,
        requestType: fields.request_type,
        isArchived: false,
        createdAt: new Date().toISOString(),
        status: 'in_progress',
      }
      // Newest first.
      requests.unshift(request)
      return answer({ ...Object.fromEntries(added), reimbursementRequest: request })
    })
}
