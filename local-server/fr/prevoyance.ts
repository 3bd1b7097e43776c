/*
 * Follows work stoppages and their documents, and answers for the beneficiary clauses and two
 * fixed events. The stoppages and previews are state of the world, while the clauses live in the
 * closure of the routes. An upload goes through addDocument, which stores the file, notes its
 * preview and moves the stoppage along once nothing is missing. Access is decided in two ways: a
 * stoppage or document must belong to the member who asks, and the clauses and forms ask for the
 * right employer.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { PrevoyanceDocumentType } from '../../src/api-sdk/fr/enums/prevoyance'
import type { PrevoyanceDocument, WorkStoppage } from '../../src/api-sdk/fr/records/prevoyance'
import { answer, body, checked, day, found } from '../http'
import { toPdf } from '../common/paper'
import { arrivals, fileAnswer, readUpload } from '../common/uploads'
import { plainRoutes } from '../plainRoutes'
import { forbidden, type Area, type World } from '../world'
import { frDocuments } from './documents/documents'
import type { Content } from '../common/storedFile'
import { sickNote } from './documents/frenchPapers'
import { frMembers, type Insured } from './members'

export interface Stoppage {
  record: Required<WorkStoppage>
  member: Insured
}

/** The work stoppages, and where each of their documents can be seen. */
export function frWorkStoppages(world: World) {
  // Each added document puts exactly one entry here, and the next id is taken from the size: 9601,
  // then 9602, across the stoppages. Removing an entry would give an id out twice.
  const previews = new Map<number, { url: string; mimeType: string }>()

  function addDocument(
    { record, member }: Stoppage,
    content: Content,
    fields: Pick<PrevoyanceDocument, 'type'> & Partial<PrevoyanceDocument>,
  ) {
    const id = 9601 + previews.size
    const { id: userId, normalizedFirstName, normalizedLastName } = member.user
    const uploader = { userId, normalizedFirstName, normalizedLastName, uploadedByKivo: false }
    const file = world.state(frDocuments).addFile(id, content, member.profile.id)
    previews.set(id, { url: file.uri(id), mimeType: file.contentType })
    // The given fields come last, so that a sample can replace today's date and the pending
    // status.
    record.documents.push({ id, uploader, uploadDate: day(), validationStatus: 'pending', ...fields })
    // With a payslip and an identity document missing, a payslip leaves the other one. A type that
    // wasn't missing changes nothing.
    record.missingDocuments = record.missingDocuments.filter((type) => type !== fields.type)
    if (record.missingDocuments.length === 0) record.workStoppageStatus = 'under_review'
    return id
  }

  // The member is the very object that frMembers holds, which the ownership checks below compare
  // by identity.
  const camille: Stoppage = {
    member: world.state(frMembers).byId(101) as Insured,
    record: {
      id: 9501,
      type: 'work_stoppage',
      date: day(-20),
      endDate: day(10),
      workStoppageStatus: 'action_needed_documents',
      missingDocuments: ['payslip', 'identity_document'],
      documents: [],
    },
  }
  // The note's -20 and 10 repeat the record's own dates and have to change with them. Two
  // documents are still missing, so the status stays as it was set.
  addDocument(camille, sickNote('Camille Moreau', -20, 10), {
    type: 'work_stoppage_justification_document',
    uploadDate: day(-19),
    validationStatus: 'validated',
  })
  // Still off work, and only the public scheme's attestation is awaited.
  const yanis: Stoppage = {
    member: world.state(frMembers).byId(171) as Insured,
    record: {
      id: 9502,
      type: 'work_stoppage',
      date: day(-8),
      endDate: null,
      workStoppageStatus: 'action_needed_ijss_automated_reception_active',
      missingDocuments: ['ijss_attestation'],
      documents: [],
    },
  }
  return { all: [camille, yanis], previews, addDocument }
}

/**
 * A text, not a number, since it comes from a query or a form.
 */
const contract = z.strictObject({ prevoyance_contract_id: z.literal('1501') })

export const frPrevoyance: Area = (world) => {
  const members = world.state(frMembers)
  const { all, previews, addDocument } = world.state(frWorkStoppages)

  /** Whom the death benefits go to: the members' own clauses, by the user's id. */
  const clauses = new Map<number, { id: number; uploadDate: string }>()

  /** Whoever Atelier Lumen insures. */
  function insured(c: Context) {
    const { user, employer } = members.me(c)
    return employer?.company.id === 801 ? user : forbidden()
  }

  // The call to insured writes the name and is also the access check of both downloads, which have
  // no other.
  const formToFill = async (c: Context, title: string) =>
    fileAnswer(
      await toPdf({
        kind: 'unknown',
        title,
        issuer: ['Kivo'],
        facts: [`Assuré(e) : ${insured(c).normalizedFullName}`],
        rows: [],
      }),
      'application/pdf',
    )

  /** A member doesn't see what was withdrawn. */
  const shown = ({ record }: Stoppage) => ({
    ...record,
    documents: record.documents.filter((one) => !('isTombstoned' in one && one.isTombstoned)),
  })

  // By default the id in the path is the stoppage's own. The document routes pass a function that
  // lists the documents' ids, and so find the stoppage that a document belongs to.
  function mine(c: Context, idsOf: (record: Stoppage['record']) => number[] = ({ id }) => [id]) {
    const me = members.me(c)
    const stoppage = found(all.find(({ record }) => idsOf(record).includes(Number(c.req.param('id')))))
    // An id that exists but is another member's is forbidden; the lookup above deals with an
    // unknown one.
    return stoppage.member === me ? stoppage : forbidden()
  }

  world.api
    .get('/users/:userId/prevoyance-events', (c) => {
      // The events are a short form of the records, without the documents or what is missing.
      const me = members.self(c)
      const events = all.filter(({ member }) => member === me).map(({ record }) => record)
      return answer(
        events.map(({ id, type, date, endDate, workStoppageStatus }) => ({
          id,
          type,
          date,
          endDate,
          workStoppageStatus,
        })),
      )
    })
    .get('/member/work_stoppages/:id', (c) => answer(shown(mine(c))))
    .post('/member/work_stoppages/:id/update_is_not_relapse', async (c) => {
      const { record } = mine(c)
      await body(c, z.strictObject({ is_not_relapse: z.boolean() }))
      return answer({ id: record.id })
    })
    .post('/member/work_stoppages/:id/documents', async (c) => {
      const stoppage = mine(c)
      const { fields, files } = await readUpload(
        c,
        z.strictObject({ document_type: z.enum(PrevoyanceDocumentType) }),
      )
      const path = `/member/work_stoppages/${stoppage.record.id}/documents`
      // Several files in one upload become several documents of the same type; the first already
      // takes the type off the missing ones.
      for (const file of files) {
        const id = addDocument(stoppage, file, { type: fields.document_type })
        world.state(arrivals).push({ ...file, id, path, fields })
      }
      return answer({})
    })
    .get('/member/prevoyance_documents/:id/mobile-preview', (c) => {
      // Called for its check alone; the preview is then read by the document's id.
      mine(c, ({ documents }) => documents.map(({ id }) => id))
      return answer(previews.get(Number(c.req.param('id'))))
    })
    .patch('/member/prevoyance_documents/:id', async (c) => {
      const { record } = mine(c, ({ documents }) => documents.map(({ id }) => id))
      const { is_tombstoned: isTombstoned } = await body(c, z.strictObject({ is_tombstoned: z.boolean() }))
      const document = found(record.documents.find(({ id }) => String(id) === c.req.param('id')))
      // A withdrawn document is marked and stays in the record, where this route still finds it,
      // so false brings it back.
      return answer(Object.assign(document, { isTombstoned }))
    })
    .get('/member/prevoyance_documents/get_latest_beneficiary_clauses', (c) => {
      const clause = clauses.get(insured(c).id)
      return answer(clause ? [clause] : [])
    })
    .post('/member/prevoyance_documents/upload_beneficiary_clause', async (c) => {
      const { id: userId } = insured(c)
      await readUpload(c, contract)
      // One clause for each user, and a new upload replaces it under the same id: user 101 has
      // 9801.
      const clause = { id: 9700 + userId, uploadDate: day() }
      clauses.set(userId, clause)
      return answer(clause)
    })
    .get('/member/prevoyance_documents/download_beneficiary_clause_pdf', (c) => {
      checked(c.req.query(), contract)
      return formToFill(c, 'Clause bénéficiaire')
    })
    .get('/member/prevoyance_documents/download_beneficiary_sworn_statement_pdf', (c) => {
      checked(c.req.query(), z.strictObject({ type: z.string() }))
      return formToFill(c, 'Attestation sur l’honneur')
    })

  // Shared by the two answers below, and dated once, when the routes are set up.
  const event = { date: day(-60), endDate: null, documents: [], missingDocuments: [] }
  plainRoutes(world.api, insured, {
    'GET /member/permanent_disabilities/:id': { id: 9511, type: 'permanent_disability', ...event },
    'GET /member/deaths/:id': { id: 9512, type: 'death', ...event },
  })
  plainRoutes(world.api, (c) => members.self(c), { 'GET /users/:userId/prevoyance-payments': [] })
}
