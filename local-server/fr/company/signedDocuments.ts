import { z } from 'zod'
import { answer, body, found } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { frCompanyContracts } from './contracts'

const id = z.coerce.number().int().positive()
const documentToSign = z.strictObject({
  contract_id: id.optional(),
  amendment_id: id.optional(),
  prevoyance_contract_id: id.optional(),
  signer_id: id,
  hellosign_client: z.string().min(1),
  actual_signer: z
    .strictObject({ email: z.email(), first_name: z.string(), last_name: z.string() })
    .optional(),
})

/** The contracts and amendments that an administrator has signed. */
export const frSignedDocuments: Area = (world) => {
  const members = world.state(frMembers)
  const { health, prevoyance, companyOf } = world.state(frCompanyContracts)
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
      if (contract_id) companyOf(c, health, contract_id)
      if (prevoyance_contract_id) companyOf(c, prevoyance, prevoyance_contract_id)
      const onSigned = () => Object.assign(document, { isSigned: true })
      const signature = requestSignature(world, { owner, title: 'Company contract', onSigned })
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
