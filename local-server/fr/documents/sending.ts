import type { Context } from 'hono'
import { z } from 'zod'
import { InsuranceDocumentTypes } from '../../../src/api-sdk/fr/enums/documents'
import { answer, errorBody, refuse } from '../../http'
import { arrivals, digest, readUpload } from '../../common/uploads'
import { forbidden, type Area } from '../../world'
import { frClaims } from '../claims/claims'
import { frMembers } from '../members'
import { awaitedPapers } from './awaitedPapers'
import { frDocuments } from './documents'
import { frFiles } from './files'

const id = z.string().regex(/^\d+$/).optional()
const text = z.string().min(1).optional()
const uploadFields = z.strictObject({
  document_type: z.enum(InsuranceDocumentTypes),
  as_insurance_document_public: z.enum(['true', 'false']).optional(),
  policy_id: id,
  user_id: id,
  document_group_id: id,
  related_care_event_id: id,
  selected_beneficiary_id: id,
  selected_refund_request_document_category: text,
  selected_care_hub: text,
  device_id: text,
  platform: text,
})

/** Sending a paper, and taking it back. */
export const frSending: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const documents = world.state(frDocuments)
  const files = world.state(frFiles)
  const { all, groups, toPublic, mine, allMine, sender } = documents
  const { attach, detach } = awaitedPapers()

  /** By their insurance profile. The last bills of a former policy may still come. */
  function beneficiary(c: Context, asked: number) {
    const member = members.me(c)
    const family = [...members.household(member), ...member.formerPolicies.flatMap(members.insuredOn)]
    return family.find(({ profile }) => profile.id === asked) ?? forbidden()
  }

  async function upload(c: Context) {
    const member = sender(c)
    const { fields, files: sent } = await readUpload(c, uploadFields)
    const { policy_id, user_id, document_group_id, related_care_event_id, selected_beneficiary_id } = fields
    if (policy_id) members.myPolicy(c, policy_id)
    if (user_id) members.familyUser(c, user_id)
    const group = document_group_id ? mine(c, groups, document_group_id) : null
    const event = related_care_event_id ? claims.mine(c, related_care_event_id) : null
    const patient = selected_beneficiary_id ? beneficiary(c, Number(selected_beneficiary_id)) : null

    const onFile = allMine(c, all)
    for (const hash of sent.map(({ bytes }) => digest(bytes))) {
      const twin = onFile.find(({ file }) => file.hasDigest(hash))
      if (twin) return c.json({ ...errorBody(322, 'DUPLICATE_DOCUMENT'), document_id: twin.record.id }, 409)
    }

    const created = sent.map((file) => {
      const document = documents.add(member, file, {
        type: fields.document_type,
        documentGroupId: group?.record.id ?? null,
        // Where nobody was named, it isn't known before somebody has read it.
        beneficiariesInsuranceProfileIds: [patient?.profile.id ?? event?.insuranceProfileId ?? []].flat(),
      })
      world.state(arrivals).push({ ...file, id: document.record.id, path: '/insurance_documents', fields })
      if (event) attach(event, document.record.id, fields.selected_refund_request_document_category)
      return document
    })
    return answer(created.map(toPublic))
  }

  world.api.post('/insurance_documents', upload).delete('/insurance_documents/:id', (c) => {
    const document = toPublic(mine(c, all, c.req.param('id')))
    if (!document.canDelete) refuse(400, 400, 'DOCUMENT_ALREADY_PROCESSED')
    for (const event of document.careEvents) detach(event, document.id)
    all.delete(document.id)
    files.delete(document.publicUri)
    return answer({})
  })
}
