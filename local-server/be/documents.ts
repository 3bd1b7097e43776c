import type { Context } from 'hono'
import { getCookie } from 'hono/cookie'
import { isMedicalDocument, type UserDocument } from '../../src/api-sdk/be/records/document'
import { answer, found, randomToken } from '../http'
import type { Area } from '../world'
import { beFamilies } from './families'
import type { Document } from './records'

export function toUserDocument(document: Document): UserDocument {
  const { file: _, ...record } = document
  return record
}

/** The papers that a Belgian family has sent, and their files. */
export const beDocuments: Area = (world) => {
  const { documents, allMine, mine } = world.state(beFamilies)
  /** A public address needs no sign-in: the secret in it is the right to read the file. */
  const bySecret = new Map<string, Document>()

  const publicUri = (isMedical: boolean) => (c: Context) => {
    const document = mine(c, documents)
    const secret = randomToken()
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
      const wanted = allMine(c, documents).filter(({ status }) => statuses?.includes(status) ?? true)
      return answer(wanted.map(toUserDocument))
    })
    .get('/medical_documents/:id/public_uri', publicUri(true))
    .get('/insurance_documents/:id/public_uri', publicUri(false))

  world.outside.get('/be-documents/:secret', (c) => found(bySecret.get(c.req.param('secret'))).file.answer())
}
