import type { Context } from 'hono'
import { z } from 'zod'
import { AniJustificationType } from '../../../src/api-sdk/fr/enums/portability'
import { answer, refuse } from '../../http'
import { arrivals, readParts, readUpload, type UploadedFile } from '../../common/uploads'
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

const exemptionFields = z
  .strictObject({
    file_url: z.url(),
    file_name: z.string().min(1),
    status: z.string(),
    end_date: z.iso.date(),
  })
  .partial()

/** Clear of the documents' ids, which `/local/uploads/:id` takes too. */
const FIRST_ID = 900_000

/** The proofs of portability and of an exemption. They arrive, but aren't among the member's documents. */
export const frJustifications: Area = (world) => {
  const members = world.state(frMembers)
  const exemptions = world.state(frHeldExemptions)
  const arrived = world.state(arrivals)

  /** The member's own, or that of somebody whose company the member runs. */
  function policyOf(c: Context, id: string) {
    const companies = members.me(c).user.adminedCompanies ?? []
    const employee = members.all.find(({ profile }) => String(profile?.currentPolicy?.id) === id)
    const isTheirs = companies.some((company) => company.id === employee?.employer?.company.id)
    return (isTheirs && employee?.profile?.currentPolicy) || members.myPolicy(c, id)
  }

  function keep(c: Context, files: UploadedFile[], fields: object) {
    const path = c.req.path.replace(/^\/api/, '')
    for (const file of files) arrived.push({ ...file, id: FIRST_ID + arrived.length, path, fields })
    return answer({})
  }

  world.api
    .post('/ani_justifications', async (c) => {
      members.me(c)
      const { fields, files } = await readUpload(c, aniFields)
      const { id: policyId } = policyOf(c, fields.policy_id)
      const { type, month_date: month = null } = fields
      for (const file of files) world.state(frProofs).addUpload(file, { policyId, type, month })
      return keep(c, files, fields)
    })
    .post('/exemptions/:id/upload-justification', async (c) => {
      const exemption = exemptions.seen(c)
      const { fields, parts, order } = await readParts(c, exemptionFields)
      const files = parts.map(({ file }) => file)
      const fieldNames = Object.keys(exemptionFields.shape).filter((name) => name in fields)
      const expected = [...files.map(({ fileName }) => fileName), ...fieldNames]
      if (order.join() !== expected.join()) refuse(400, 400, `The parts are ${order.join()}`)
      if (!fields.file_url !== !fields.file_name || !order.length) refuse(400, 400, 'NO_FILE')
      const { status = 'pending_validation', end_date: endDate = null } = fields
      exemptions.prove(exemption, files[0], { status, endDate })
      return keep(c, files, fields)
    })
}
