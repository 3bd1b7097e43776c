/*
 * Takes requests for a prior authorisation, checks them against the care acts and the network's
 * doctors, and keeps those that pass. The checks run before anything is stored, so a refused
 * request leaves neither files nor an entry in the list.
 */
import { z } from 'zod'
import { arrivals } from '../../common/uploads'
import { answer, day, refuse } from '../../http'
import type { Area } from '../../world'
import { esFamilies } from '../families'
import { sampleDoctors } from '../network/sampleDoctors'
import { readAttachments } from './attachments'
import { careActs } from './careActs'

/**
 * Form fields arrive as text, so these stay words, and anything else, such as "null", is refused.
 */
const yesOrNo = z.enum(['true', 'false'])
const requestFields = z.strictObject({
  dependent_id: z.string(),
  service_id: z.string(),
  performer_id: z.string().optional(),
  performer_is_clinic: yesOrNo.optional(),
  hospital_id: z.string().optional(),
  hospitalization_date: z.iso.date().optional(),
  hospitalization_overnight: yesOrNo.optional(),
})
type Fields = z.infer<typeof requestFields>

const inNetwork = (id: string) =>
  sampleDoctors.find(({ objectID }) => objectID === id) ?? refuse(400, 400, 'NOT_IN_THE_NETWORK')

function check(fields: Fields, pages: number) {
  const careAct =
    careActs.find(({ objectID }) => objectID === fields.service_id) ?? refuse(400, 400, 'UNKNOWN_SERVICE')
  if (!careAct.needs_authorization) refuse(400, 400, 'NO_AUTHORIZATION_NEEDED')
  // A minimum, not an exact number: 41000-210 requires a report and so needs two files, while
  // 12000-101 needs one.
  if (pages < (careAct.requires_medical_report ? 2 : 1)) refuse(400, 400, 'MISSING_DOCUMENT')
  // Without a performer this is undefined, and so must performer_is_clinic be: the two fields come
  // together or not at all. For the doctor zd-5 it is the text "false", which the field has to
  // match.
  const isClinic = fields.performer_id && String(!!inNetwork(fields.performer_id).is_point_of_service)
  if (isClinic !== fields.performer_is_clinic) refuse(400, 400, 'WRONG_KIND_OF_PERFORMER')
  if (fields.hospital_id && !inNetwork(fields.hospital_id).is_hospital) refuse(400, 400, 'NOT_A_HOSPITAL')
  // The member's today may be this machine's yesterday.
  if (fields.hospitalization_date && fields.hospitalization_date < day(-1))
    refuse(400, 400, 'DATE_IN_THE_PAST')
}

/** Requests for a prior authorisation. `GET /local/es/authorizations` lists those that have come. */
export const esAuthorisations: Area = (world) => {
  const families = world.state(esFamilies)
  const received: { userId: number; fields: Fields; fileNames: string[] }[] = []
  // This member counts as having asked from the start, without an entry in the list below.
  const haveAsked = new Set([6102])

  world.api
    .get('/users/:userId/has_made_authorization_request', (c) =>
      answer({ hasMadeAuthorizationRequest: haveAsked.has(families.self(c).user.id) }),
    )
    .post('/users/:userId/authorizations', async (c) => {
      const { user, contract } = families.self(c)
      const { fields, files } = await readAttachments(c, requestFields)
      // Expects the id of the family entry, such as 6303, where claims take the user id, 6103.
      families.familyEntry(c, fields.dependent_id)
      // Coverage that starts today is enough.
      if (!contract?.coverageStartDate || contract.coverageStartDate > day())
        refuse(400, 400, 'NOT_COVERED_YET')
      check(fields, files.length)

      for (const file of files)
        world.state(arrivals).push({ ...file, id: families.nextId(), path: c.req.path, fields })
      received.push({ userId: user.id, fields, fileNames: files.map(({ fileName }) => fileName) })
      haveAsked.add(user.id)
      return answer({}, 201)
    })

  world.local.get('/es/authorizations', (c) => c.json(received))
}
