/*
 * Lists a family's documents, hands out public addresses for their files, and prints contract
 * papers for administrators. A signed-in request for a public address stores the document under a
 * new secret; the route outside the API later finds the file by that secret alone. Both routes
 * share the `bySecret` map, so an address works as long as this world's map exists.
 */
import type { Context } from 'hono'
import { getCookie } from 'hono/cookie'
import { z } from 'zod'
import { isMedicalDocument, type UserDocument } from '../../src/api-sdk/be/records/document'
import { toPdf } from '../common/paper'
import { fileAnswer } from '../common/uploads'
import { answer, checked, found, randomToken } from '../http'
import type { Area } from '../world'
import { beAdministratorCheck } from './company/administration'
import { beFamilies } from './families'
import type { Document } from './records'

export function toUserDocument(document: Document): UserDocument {
  // The file holds the content itself, so it is dropped before a document is answered as JSON.
  const { file: _, ...record } = document
  return record
}

/**
 * Query values arrive as text, so ids are checked as digits: `12` passes, `0` and `012` don't.
 */
const id = z.string().regex(/^[1-9]\d*$/)
const validity_date = z.iso.date().optional()
const contractualPaper = z.union([
  z.strictObject({ document_type: z.literal('sepa-mandate'), company_id: id, validity_date }),
  z.strictObject({ document_type: z.literal('cp'), health_contract_id: id, validity_date }),
])

/** The papers that a Belgian family has sent, and their files; those of a company's contract. */
export const beDocuments: Area = (world) => {
  const { documents, allMine, mine } = world.state(beFamilies)
  /** A public address needs no sign-in: the secret in it is the right to read the file. */
  const bySecret = new Map<string, Document>()

  const publicUri = (isMedical: boolean) => (c: Context) => {
    const document = mine(c, documents)
    const secret = randomToken()
    // A document asked for through the wrong kind of route counts as not found, and nothing is
    // stored for it.
    bySecret.set(secret, found(isMedicalDocument(document.type) === isMedical ? document : null))
    const address = new URL(`/outside/be-documents/${secret}`, c.req.url)
    // The app sends no cookies to a public address.
    const worldName = getCookie(c, 'world')
    if (worldName) address.searchParams.set('world', worldName)
    return answer(address.href)
  }

  world.api
    .get('/user_documents', (c) => {
      const statuses = c.req.query('status')?.split(',')
      // Without a `status` in the query the list isn't filtered; `a,b` keeps documents with either
      // status.
      const wanted = allMine(c, documents).filter(({ status }) => statuses?.includes(status) ?? true)
      return answer(wanted.map(toUserDocument))
    })
    .get('/user_documents/contractual', async (c) => {
      const asked = checked(c.req.query(), contractualPaper)
      // Just the SEPA mandate names a company. For the other paper the check gets an empty list.
      beAdministratorCheck(world)(c, 'company_id' in asked ? [asked.company_id] : [])
      const paper = await toPdf({
        kind: 'contractual_document',
        title: asked.document_type === 'cp' ? 'Bijzondere voorwaarden' : 'SEPA-mandaat',
        issuer: ['Kivo'],
        facts: [],
        rows: Object.entries(asked),
      })
      return fileAnswer(paper, 'application/pdf')
    })
    .get('/medical_documents/:id/public_uri', publicUri(true))
    .get('/insurance_documents/:id/public_uri', publicUri(false))

  world.outside.get('/be-documents/:secret', (c) => found(bySecret.get(c.req.param('secret'))).file.answer())
}
