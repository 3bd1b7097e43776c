/*
 * Lets an administrator list, create and change professionals, print a contract and move billing
 * amounts along. A form goes through read, which checks its fields and their order; store then
 * updates the shared team record with some of them and keeps all of them in a details map local to
 * this area. toRecord joins the two again for answers. Billing amounts are a separate in-memory
 * list that its routes edit in place. Each handler written here calls administrator first.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import {
  DatoLocal,
  MedicalAdminAccessType,
  MedicalAdminCountry,
  MedicalAdminLanguage,
  MedicalAdminSpecialty,
  MedicalConversationTopic,
} from '../../../src/api-sdk/clinic/enums'
import { answer, body, checked, day, form, found, jsonText, refuse } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { toPdf } from '../paper'
import { fileAnswer } from '../uploads'
import { administrator } from './accounts'
import { professional } from './sampleTeam'
import { clinicTeam } from './team'

/**
 * A list arrives as JSON text in one form field: '["a","b"]' becomes two items, and with said as
 * the rule '[""]' is refused.
 */
const list = <Item extends z.ZodType>(item: Item) => jsonText.pipe(z.array(item))
const text = z.string()
const said = z.string().min(1)

const person = {
  firstname: said,
  lastname: said,
  gender: said,
  medical_specialty: z.enum(MedicalAdminSpecialty),
}
const work = {
  apps_displayed_in: list(said),
  has_access_to_app_ids: list(said),
  answers_to_proactive_conversation_topics: list(z.enum(MedicalConversationTopic)),
}
const profile = z
  .strictObject({
    access_types: list(z.enum(MedicalAdminAccessType)),
    formations: list(z.unknown()),
    languages: list(z.enum(MedicalAdminLanguage)),
    phone: text,
    iban: text,
    address: text,
    registration_number: text,
    medical_identifier: text,
    contract_google_drive_folder_id: text,
    invoice_google_drive_folder_id: text,
    chat_google_calendar_id: text,
  })
  .partial()
const publicTexts = ['description', 'therapist_booking_therapist_id', 'dato_id', 'slack_id', 'signature_url']
/**
 * The same names get a different rule in each schema: creation uses said, so a blank text is
 * refused, while change uses text, so '' is accepted and can blank out an earlier value.
 */
const eachOf = (names: string[], rule: z.ZodType<string>) =>
  Object.fromEntries(names.map((name) => [name, rule.optional()]))

const creation = profile.extend({
  ...person,
  ...work,
  pro_email: z.email(),
  country: z.enum(MedicalAdminCountry).optional(),
  ...eachOf(publicTexts, said),
})
/**
 * Everything is optional here, so a change can carry a single field. The partial object is spread
 * through its shape because extend takes fields, not a schema. pro_email isn't among them.
 */
const change = profile.extend({
  ...z.object({ ...person, ...work }).partial().shape,
  country: z.enum([...Object.values(MedicalAdminCountry), '']).optional(),
  ...eachOf(publicTexts, text),
  on_leave_start_date: z.iso.date().optional(),
  on_leave_end_date: z.iso.date().optional(),
})

const CREATION_ORDER =
  'firstname lastname pro_email gender medical_specialty apps_displayed_in has_access_to_app_ids access_types answers_to_proactive_conversation_topics description formations therapist_booking_therapist_id dato_id slack_id country languages profile_picture signature_url phone iban address registration_number medical_identifier contract_google_drive_folder_id invoice_google_drive_folder_id chat_google_calendar_id'
const CHANGE_ORDER =
  'medical_specialty description formations access_types has_access_to_app_ids apps_displayed_in answers_to_proactive_conversation_topics therapist_booking_therapist_id dato_id slack_id country languages profile_picture on_leave_start_date on_leave_end_date firstname lastname gender phone iban address registration_number medical_identifier contract_google_drive_folder_id invoice_google_drive_folder_id signature_url chat_google_calendar_id'

/** The fields, once their parts are known to come in that order. */
async function read<Fields>(c: Context, schema: z.ZodType<Fields>, order: string) {
  const { fields, order: names } = await form(c, schema)
  // Keeping just the names that were sent lets optional fields be left out. Sending lastname
  // before firstname makes the expected order firstname,lastname and gives a 400; a name that the
  // order doesn't list is missing from expected and fails too.
  const expected = order.split(' ').filter((name) => names.includes(name))
  if (names.join() !== expected.join()) refuse(400, 400, `Parts in this order: ${expected.join()}`)
  return fields
}

const contract = z.strictObject({
  contract_type: said,
  start_date: z.iso.date(),
  end_date: z.iso.date(),
  signatory: said,
  language: z.enum(DatoLocal),
})
/**
 * Strictness matters to the route that assigns this onto a stored amount: id, medical_admin_id and
 * status can't come in with it.
 */
const amount = z.strictObject({
  amount_in_cents: z.int(),
  amount_comment: text,
  details: z.record(z.string().regex(/^[a-z_\d]+$/), z.unknown()),
})
const chosen = z.strictObject({ billing_amount_ids: z.array(z.int()).min(1) })

/** What the clinic's administrators do with its professionals: whom they add stands in the members' team at once. */
export const medicalAdmins: Area = (world) => {
  const { api } = world
  const team = world.state(clinicTeam)
  /** What members aren't told. */
  const details = new Map<string, object>()
  const toRecord = (id: string) => ({ ...team.byId(id), ...details.get(id) })
  const path = '/clinic/admin/medical_admins'

  // Serves creation and change alike, so the record must be in the team already. A field left out
  // keeps its present value: sending just firstname rebuilds fullName with the stored last name.
  function store(id: string, fields: z.infer<typeof change>) {
    const record = team.byId(id)
    const { firstname = record.firstName, lastname = record.lastName } = fields
    const { on_leave_start_date: from, on_leave_end_date: until } = fields
    // The leave flag is worked out when the fields are stored, by comparing day texts: a leave
    // from the 3rd to the 9th is true on the 5th. Without an end, until falls back to today and
    // the second test holds; without a start, the flag stays as it was.
    Object.assign(record, {
      firstName: firstname,
      lastName: lastname,
      fullName: `${firstname} ${lastname}`,
      medicalSpecialty: fields.medical_specialty ?? record.medicalSpecialty,
      accessTypes: fields.access_types ?? record.accessTypes,
      languages: fields.languages ?? record.languages,
      isOnLeave: from ? from <= day() && day() <= (until ?? day()) : record.isOnLeave,
    })
    details.set(id, { ...details.get(id), ...fields })
    return answer({ id })
  }

  api.get(path, (c) => {
    administrator(world, c)
    return answer(team.professionals.map(({ id }) => toRecord(id)))
  })
  api.get(`${path}/:id`, (c) => {
    administrator(world, c)
    checked(c.req.query(), z.strictObject({ locale: z.enum(DatoLocal).optional() }))
    return answer(toRecord(c.req.param('id')))
  })
  api.post(path, async (c) => {
    administrator(world, c)
    const fields = await read(c, creation, CREATION_ORDER)
    const { gender, medical_specialty: medicalSpecialty } = fields
    // Seven professionals make the next id ma-8, which stays unique as long as nobody is taken out
    // of the list. The push comes before store, which looks the id up and writes the names. The
    // form is read earlier still, so a refused one adds nobody.
    const id = `ma-${team.professionals.length + 1}`
    team.professionals.push(professional(id, '', { gender, medicalSpecialty }))
    return store(id, fields)
  })
  api.patch(`${path}/:id`, async (c) => {
    administrator(world, c)
    return store(team.byId(c.req.param('id')).id, await read(c, change, CHANGE_ORDER))
  })
  api.post(`${path}/:id/generate_contract`, async (c) => {
    administrator(world, c)
    const { fullName } = team.byId(c.req.param('id'))
    const { contract_type: title, signatory } = await body(c, contract)
    const paper = {
      kind: 'contract',
      title,
      issuer: ['Clinique Kivo'],
      facts: [`${fullName}`, signatory],
      rows: [],
    }
    return fileAnswer(await toPdf(paper), 'application/pdf')
  })

  const amounts = [{ id: 1, medical_admin_id: 'ma-1', amount_in_cents: 42_000, status: 'draft' }]
  // Builds the handler for one status. Ids that match nothing are passed over: [1, 99] marks
  // amount 1 and still answers {}. The former status isn't looked at.
  const mark = (status: string) => async (c: Context) => {
    administrator(world, c)
    const { billing_amount_ids: ids } = await body(c, chosen)
    for (const one of amounts) if (ids.includes(one.id)) one.status = status
    return answer({})
  }
  api.get('/clinic/admin/billing_amounts', (c) => {
    administrator(world, c)
    return answer(amounts)
  })
  api.patch('/clinic/admin/billing_amounts/:id/amount', async (c) => {
    administrator(world, c)
    // The path gives text while stored ids are numbers, hence String(id). The assignment below
    // changes the list's own object, so later reads show it.
    const one = amounts.find(({ id }) => String(id) === c.req.param('id'))
    return answer(Object.assign(found(one), await body(c, amount)))
  })
  api.post('/clinic/admin/billing_amounts/validate', mark('validated'))
  api.post('/clinic/admin/billing_amounts/send', mark('sent'))

  plainRoutes(api, (c) => administrator(world, c), {
    [`POST ${path}/:id/send_onboarding_email`]: z.strictObject({}),
  })
}
