import type { Context } from 'hono'
import { z } from 'zod'
import { AniJustificationType } from '../../../src/api-sdk/fr/enums/portability'
import { answer } from '../../http'
import { arrivals, readUpload, type UploadedFile } from '../../common/uploads'
import type { Area } from '../../world'
import { frProofs } from '../leaving/proofs'
import { frMembers } from '../members'
import { frHeldExemptions } from '../onboarding/heldExemptions'

const aniFields = z.strictObject({
  type: z.enum(AniJustificationType),
  policy_id: z.string().min(1),
  month_date: z
    .string()
    .regex(/^\d{4}-\d\d$/)
    .optional(),
})

/** Clear of the documents' ids, which `/local/uploads/:id` takes too. */
const FIRST_ID = 900_000

/** The proofs of portability and of an exemption. They arrive, but aren't among the member's documents. */
export const frJustifications: Area = (world) => {
  const members = world.state(frMembers)
  const exemptions = world.state(frHeldExemptions)
  const arrived = world.state(arrivals)

  function keep(c: Context, files: UploadedFile[], fields: object) {
    const path = c.req.path.replace(/^\/api/, '')
    for (const file of files) arrived.push({ ...file, id: FIRST_ID + arrived.length, path, fields })
    return answer({})
  }

  world.api
    .post('/ani_justifications', async (c) => {
      members.me(c)
      const { fields, files } = await readUpload(c, aniFields)
      const { id: policyId } = members.myPolicy(c, fields.policy_id)
      const { type, month_date: month = null } = fields
      for (const file of files) world.state(frProofs).addUpload(file, { policyId, type, month })
      return keep(c, files, fields)
    })
    .post('/exemptions/:id/upload-justification', async (c) => {
      const exemption = exemptions.mine(c)
      const { fields, files } = await readUpload(c, z.strictObject({}))
      exemptions.prove(members.me(c), exemption, 'pending_validation')
      return keep(c, files, fields)
    })
}
