import type { Context } from 'hono'
import { z } from 'zod'
import { PrevoyanceDocumentType } from '../../src/api-sdk/fr/enums/prevoyance'
import type { PrevoyanceDocument, WorkStoppage } from '../../src/api-sdk/fr/records/prevoyance'
import { answer, day, found } from '../http'
import { arrivals, readUpload } from '../common/uploads'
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
    record.documents.push({ id, uploader, uploadDate: day(), validationStatus: 'pending', ...fields })
    record.missingDocuments = record.missingDocuments.filter((type) => type !== fields.type)
    if (record.missingDocuments.length === 0) record.workStoppageStatus = 'under_review'
    return id
  }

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

export const frPrevoyance: Area = (world) => {
  const members = world.state(frMembers)
  const { all, previews, addDocument } = world.state(frWorkStoppages)

  function mine(c: Context, idsOf: (record: Stoppage['record']) => number[] = ({ id }) => [id]) {
    const me = members.me(c)
    const stoppage = found(all.find(({ record }) => idsOf(record).includes(Number(c.req.param('id')))))
    return stoppage.member === me ? stoppage : forbidden()
  }

  world.api
    .get('/users/:userId/prevoyance-events', (c) => {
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
    .get('/member/work_stoppages/:id', (c) => answer(mine(c).record))
    .post('/member/work_stoppages/:id/documents', async (c) => {
      const stoppage = mine(c)
      const { fields, files } = await readUpload(
        c,
        z.strictObject({ document_type: z.enum(PrevoyanceDocumentType) }),
      )
      const path = `/member/work_stoppages/${stoppage.record.id}/documents`
      for (const file of files) {
        const id = addDocument(stoppage, file, { type: fields.document_type })
        world.state(arrivals).push({ ...file, id, path, fields })
      }
      return answer({})
    })
    .get('/member/prevoyance_documents/:id/mobile-preview', (c) => {
      mine(c, ({ documents }) => documents.map(({ id }) => id))
      return answer(previews.get(Number(c.req.param('id'))))
    })
}
