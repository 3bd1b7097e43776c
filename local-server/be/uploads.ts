import { z } from 'zod'
import { INSURANCE_DOCUMENT_TYPES, MEDICAL_DOCUMENT_TYPES } from '../../src/api-sdk/be/records/document'
import { arrivals, readParts } from '../common/uploads'
import { answer, refuse } from '../http'
import type { Area } from '../world'
import { toUserDocument } from './documents'
import { beFamilies } from './families'

const upload = z.strictObject({
  platform: z.enum(['android', 'ios']),
  document_type: z.enum([
    ...INSURANCE_DOCUMENT_TYPES,
    ...MEDICAL_DOCUMENT_TYPES,
    'claim',
    'mutuality_document',
    'other',
  ]),
  beneficiary_id: z.string(),
  submit_claim: z.enum(['true', 'false']),
})

/** One paper, outside any request. `GET /local/uploads` tells what has arrived. */
export const beUploads: Area = (world) => {
  const families = world.state(beFamilies)

  world.api.post('/users/:userId/upload_document', async (c) => {
    families.self(c)
    const { fields, parts } = await readParts(c, upload)
    const [part, ...more] = parts
    if (part?.name !== 'document' || more.length) refuse(400, 400, 'Expected one file, as "document"')
    const person = families.familyUser(c, fields.beneficiary_id)
    const document = families.addDocument(person, part.file, { type: fields.document_type })
    world.state(arrivals).push({ ...part.file, id: document.id, path: c.req.path, fields })
    return answer(toUserDocument(document), 201)
  })
}
