/*
 * Opens signature requests and tracks whether the resulting documents are signed. A post checks
 * the signer and the contract ids, asks the signature service for a request, and stores a document
 * under that request's id. The two later routes find the document by that id and refuse it to
 * another owner. The flag can turn true through the service's callback or the client's own report,
 * and both write to the same object.
 */
import { z } from 'zod'
import { answer, body, found, sentId } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { frCompanyContracts } from './contracts'

const documentToSign = z.strictObject({
  contract_id: sentId.optional(),
  amendment_id: sentId.optional(),
  prevoyance_contract_id: sentId.optional(),
  signer_id: sentId,
  hellosign_client: z.string().min(1),
  actual_signer: z
    .strictObject({ email: z.email(), first_name: z.string(), last_name: z.string() })
    .optional(),
})

/** The contracts and amendments that an administrator has signed, or a member who is covered alone. */
export const frSignedDocuments: Area = (world) => {
  const members = world.state(frMembers)
  const { health, prevoyance, companyOf } = world.state(frCompanyContracts)
  // Keyed by the id as text, because the id arrives from the path as a string.
  const documents = new Map<string, { id: number; owner: number; isSigned: boolean }>()

  const mine = (owner: number, documentId: string) => {
    const document = found(documents.get(documentId))
    return document.owner === owner ? document : forbidden()
  }

  world.api
    .post('/signed_documents', async (c) => {
      const owner = members.me(c).user.id
      const { signer_id, contract_id, prevoyance_contract_id } = await body(c, documentToSign)
      if (signer_id !== owner) forbidden()
      const own = members.coverOf(members.me(c))?.contract
      const isAlone = own?.contracteeType === 'individual' && own.id === contract_id
      // Called for its check alone. A member covered alone signs their own contract, so they skip
      // the company check.
      if (contract_id && !isAlone) companyOf(c, health, contract_id)
      if (prevoyance_contract_id) companyOf(c, prevoyance, prevoyance_contract_id)
      // `document` is declared further down, as it needs the signature's id. The callback must
      // therefore run after that declaration; a call from inside `requestSignature` itself would
      // throw.
      const onSigned = () => Object.assign(document, { isSigned: true })
      const signature = requestSignature(world, {
        owner,
        title: isAlone ? 'Contract' : 'Company contract',
        onSigned,
      })
      const document = { id: signature.id, owner, isSigned: false }
      documents.set(String(document.id), document)
      return answer(signature)
    })
    .get('/signed_documents/:documentId/info', (c) =>
      answer(mine(members.me(c).user.id, c.req.param('documentId'))),
    )
    .post('/signed_documents/:documentId/mark_as_signed_from_client', (c) => {
      const document = mine(members.me(c).user.id, c.req.param('documentId'))
      document.isSigned = true
      return answer({ id: document.id })
    })
}
