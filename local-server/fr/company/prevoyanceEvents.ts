/*
 * Takes companies' declarations of deaths, permanent disabilities and work stoppages, and lets
 * administrators follow them up with documents, extensions or a cancellation. The kind in the path
 * picks both the schema in KINDS and the list in events. Routes for an existing event go through
 * event, which finds it and checks that the sender runs the employee's company. The list of work
 * stoppages is the one that frWorkStoppages holds, so changes made here reach its other users.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { PrevoyanceDocumentType } from '../../../src/api-sdk/fr/enums/prevoyance'
import { arrivals, readUpload } from '../../common/uploads'
import { answer, body, found, refuse, sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { frMembers, type Insured } from '../members'
import { frWorkStoppages, type Stoppage } from '../prevoyance'
import { frAdministration } from './administration'

const date = z.iso.date()
const text = z.string().min(1)

const employee = { company_id: sentId, employee_id: sentId, birth_date: date }
const period = {
  start_date: date,
  end_date: date,
  therapeutic_part_time_percentage: z.number().min(0).max(100).nullish(),
}
const extension = z.strictObject({ extension_type: text, ...period })

/**
 * What the handler reads from any of the three declarations. The dates are optional because a work
 * stoppage has a start and an end, the other kinds a single date.
 */
interface Declared {
  company_id: number
  employee_id: number
  date?: string
  start_date?: string
  end_date?: string
}
/** By the segment of their paths. */
const KINDS: Record<string, { type: Stoppage['record']['type']; declaration: z.ZodType<Declared> }> = {
  deaths: { type: 'death', declaration: z.strictObject({ ...employee, date }) },
  permanent_disabilities: {
    type: 'permanent_disability',
    declaration: z.strictObject({ ...employee, date, professional_category: text }),
  },
  work_stoppages: {
    type: 'work_stoppage',
    declaration: z.strictObject({
      ...employee,
      ...period,
      reason: text,
      employment_contract_start_date: date,
      ssn: text,
      professional_category: text,
    }),
  },
}
/**
 * Gives ":kind{deaths|permanent_disabilities|work_stoppages}", so other segments don't match the
 * route. A kind added to KINDS needs a list in events too.
 */
const KIND = `:kind{${Object.keys(KINDS).join('|')}}`

/** What companies declare of their employees. These see their work stoppages in the app. */
export const frPrevoyanceEvents: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const { administered } = world.state(frAdministration)
  const { all: workStoppages, addDocument } = world.state(frWorkStoppages)
  const events: Record<string, Stoppage[]> = {
    deaths: [],
    permanent_disabilities: [],
    work_stoppages: workStoppages,
  }
  let lastId = 9550

  // Paths that spell out work_stoppages have no kind parameter, and the default covers them.
  const listOf = (c: Context) => found(events[c.req.param('kind') ?? 'work_stoppages'])

  /** The event of the path, whose employee works for a company that the sender runs. */
  function event(c: Context) {
    // Searches only the list of the path's kind, so the id of a death isn't found among work
    // stoppages.
    const asked = found(listOf(c).find(({ record }) => String(record.id) === c.req.param('id')))
    administered(c, asked.member.employer?.company.id)
    return asked
  }

  api
    .get(`/companies/:companyId/${KIND}`, (c) => {
      const { company } = administered(c)
      const ofCompany = listOf(c).filter(({ member }) => member.employer?.company.id === company.id)
      return answer(ofCompany.map(({ record }) => record))
    })
    .get(`/admin/${KIND}/:id`, (c) => answer(event(c).record))
    .post(`/admin/${KIND}`, async (c) => {
      const { type, declaration } = found(KINDS[c.req.param('kind') ?? ''])
      const declared = await body(c, declaration)
      const { company } = administered(c, declared.company_id)
      const member = found(members.byId(declared.employee_id))
      // The employee must have a profile and work for the very company that was declared. The cast
      // to Insured below relies on the profile being there.
      if (!member.profile || member.employer?.company.id !== company.id) refuse(400, 400, 'employee_id')
      const record: Stoppage['record'] = {
        id: ++lastId,
        type,
        date: declared.date ?? declared.start_date ?? '',
        endDate: declared.end_date ?? null,
        workStoppageStatus: 'action_needed_documents',
        missingDocuments: type === 'work_stoppage' ? ['work_stoppage_justification_document'] : [],
        documents: [],
      }
      listOf(c).push({ record, member: member as Insured })
      return answer(record)
    })
    .post(`/admin/${KIND}/:id/cancel`, async (c) => {
      const cancelled = event(c)
      await body(c, z.undefined())
      // Removes the event from the array itself; a filtered copy would leave the list shared with
      // frWorkStoppages unchanged.
      listOf(c).splice(listOf(c).indexOf(cancelled), 1)
      return answer({ id: cancelled.record.id })
    })
    .post(`/admin/${KIND}/:id/documents`, async (c) => {
      const asked = event(c)
      const { fields, files, order } = await readUpload(
        c,
        z.strictObject({ document_type: z.enum(PrevoyanceDocumentType).optional() }),
      )
      // A position of 0 means that it came first and -1 that it wasn't sent; both pass, and
      // anything later is refused.
      if (order.indexOf('document_type') > 0) refuse(400, 400, 'document_type comes first')
      const { id: userId, normalizedFirstName, normalizedLastName } = members.me(c).user
      const uploader = { userId, normalizedFirstName, normalizedLastName, uploadedByKivo: false }
      for (const file of files) {
        // Each file becomes a document of the event, and is noted among the arrivals under the
        // same id.
        const id = addDocument(asked, file, { type: fields.document_type ?? 'unknown', uploader })
        world.state(arrivals).push({ ...file, id, path: c.req.path, fields })
      }
      return answer({ id: asked.record.id })
    })
    .post('/admin/work_stoppages/:id/extend', async (c) => {
      const { record } = event(c)
      // The whole extension must be valid, but only its end date is kept.
      record.endDate = (await body(c, extension)).end_date
      return answer({ id: record.id })
    })
    .patch('/admin/prevoyance_documents/:id', async (c) => {
      const { is_tombstoned: isTombstoned } = await body(c, z.strictObject({ is_tombstoned: z.boolean() }))
      const asked = ({ id }: { id: number }) => String(id) === c.req.param('id')
      // The path gives a document id and no kind, so the lists of all kinds are searched for the
      // event that holds it. Its employee's company then decides who may change the document.
      const holder = found(
        Object.values(events)
          .flat()
          .find(({ record }) => record.documents.some(asked)),
      )
      administered(c, holder.member.employer?.company.id)
      Object.assign(found(holder.record.documents.find(asked)), { isTombstoned })
      return answer({ id: Number(c.req.param('id')) })
    })

  // Here event serves only as the check, and the sent values aren't stored on the record.
  plainRoutes(api, event, {
    'POST /admin/work_stoppages/:id/update_is_not_relapse': z.strictObject({ is_not_relapse: z.boolean() }),
    'PATCH /admin/work_stoppages/:id/work_restart': z.strictObject({
      work_restart_status: text,
      work_restart_date: date.nullish(),
    }),
  })
}
