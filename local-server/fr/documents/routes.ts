import type { Context } from 'hono'
import { z } from 'zod'
import {
  DocumentGroupContext,
  type InsuranceDocumentDetailedStatus,
} from '../../../src/api-sdk/fr/enums/documents'
import { INSURANCE_DOCUMENT_DETAILED_STATUS_TO_LABEL } from '../../../src/api-sdk/fr/enums/statusLabels'
import { answer, body, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { frClaims } from '../claims/claims'
import { frMembers } from '../members'
import { frDocuments } from './documents'
import { addEstimate } from './estimates'
import { frFiles } from './files'
import { inlayQuotes, uncoveredQuotes } from './sampleQuotes'

const newGroup = z.strictObject({
  user_id: z.int(),
  title: z.string().min(1),
  emoji: z.string().min(1),
  context: z.enum(DocumentGroupContext).nullish(),
})
const reprocess = z.strictObject({ reason: z.string().min(1), detail: z.string().optional() })
const move = z.strictObject({
  status: z.enum([...Object.keys(INSURANCE_DOCUMENT_DETAILED_STATUS_TO_LABEL), 'quote_not_refunded']),
})

/** A quote that is moved to one of these gets its estimate. */
const ESTIMATES: Record<string, typeof inlayQuotes | undefined> = {
  quote_validated: inlayQuotes,
  quote_not_refunded: uncoveredQuotes,
}

export const frDocumentRoutes: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const documents = world.state(frDocuments)
  const files = world.state(frFiles)
  const { all, groups, toPublic, toPublicGroup, mine, allMine } = documents
  const myDocument = (c: Context) => mine(c, all, c.req.param('id'))

  world.api
    .get(
      '/users/:userId/visible_insurance_documents',
      (c) => members.self(c) && answer(allMine(c, all).map(toPublic)),
    )
    .get(
      '/users/:userId/visible_insurance_documents/:id',
      (c) => members.self(c) && answer(toPublic(myDocument(c))),
    )
    .get('/insurance_documents/:id/reprocess', (c) => answer(myDocument(c).reprocessRequests))
    .post('/insurance_documents/:id/reprocess', async (c) => {
      const { reprocessRequests } = myDocument(c)
      await body(c, reprocess)
      reprocessRequests.unshift({ status: 'pending', createdAt: new Date().toISOString() })
      return answer({})
    })
    .get('/insurance_documents/:id/thumbnail', (c) => {
      const { record, file } = myDocument(c)
      found(Object.values(record.thumbnailKeys).find((key) => key === c.req.query('thumbnail_key')))
      return file.thumbnail()
    })
    .get('/files/:name', (c) => {
      world.member(c)
      const { file, owner } = found(files.get(`/files/${c.req.param('name')}`))
      return claims.mustSee(c, owner) && file.answer()
    })
    .get('/quotes_coverage_computation_result_groups/:id/quotes', (c) =>
      answer(mine(c, documents.quotes, c.req.param('id')).quotes),
    )

  world.api
    .get('/insurance_document_groups/all', (c) => answer(allMine(c, groups).map(toPublicGroup)))
    .get('/insurance_document_groups/:id', (c) => answer(toPublicGroup(mine(c, groups, c.req.param('id')))))
    .post('/insurance_document_groups', async (c) => {
      const member = documents.sender(c)
      const { user_id, title, emoji, context = null } = await body(c, newGroup)
      if (user_id !== member.user.id) forbidden()
      return answer({ id: documents.addGroup(member, { title, emoji, context }) })
    })
    // Its documents stay, each by itself.
    .delete('/insurance_document_groups/:id', (c) => {
      const groupId = mine(c, groups, c.req.param('id')).record.id
      for (const { record } of all.values())
        if (record.documentGroupId === groupId) record.documentGroupId = null
      groups.delete(groupId)
      return answer({})
    })

  world.local.post('/documents/:id', async (c) => {
    const document = found(all.get(Number(c.req.param('id'))))
    const { record } = document
    record.status = (await body(c, move)).status as InsuranceDocumentDetailedStatus
    const read = ESTIMATES[record.status]
    if (read && !record.quotesCoverageComputationResultGroups.length)
      addEstimate(documents, document, { groupId: record.id, patient: record.firstName ?? '', on: 0, read })
    return c.json({})
  })
}
