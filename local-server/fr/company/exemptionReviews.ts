/*
 * Shows employees the proofs of their exemptions and lets administrators change or review them.
 * Reading goes through exemptions.seen, deciding through administered for the owner's employer.
 * Both work on the same held documents, so a decision shows up the next time the proofs are read.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { convertObjectKeysToCamelCase } from '../../../src/api-sdk/core/caseConversion'
import { answer, body, found } from '../../http'
import type { Area } from '../../world'
import { frHeldExemptions } from '../onboarding/heldExemptions'
import { frAdministration } from './administration'

const text = z.string().nullable()
const change = z
  .strictObject({
    status: z.string(),
    end_date: z.iso.date().nullable(),
    comment: text,
    rejection_reason: text,
    rejection_reason_other_text: text,
  })
  .partial()
const review = z.strictObject({
  status: z.enum(['validated', 'rejected']),
  rejection_reason: z.string().min(1).optional(),
})

/** The proofs of exemptions: employees read what became of theirs, and their company's administrators decide on it. */
export const frExemptionReviews: Area = (world) => {
  const exemptions = world.state(frHeldExemptions)
  const { administered } = world.state(frAdministration)

  const proofOf = (c: Context) =>
    found(exemptions.proofs.find(({ document }) => String(document.id) === c.req.param('proofId')))

  // Makes the handler for either route; they differ only in the schema that the body must fit.
  const decide = (schema: z.ZodType<object>) => async (c: Context) => {
    const { exemption, document } = proofOf(c)
    administered(c, exemptions.ownerOf(exemption).employer?.company.id)
    // The body's snake_case keys are converted to match the document, which is changed in place.
    Object.assign(document, convertObjectKeysToCamelCase(await body(c, schema)))
    // Read from the document after the merge, so a change without a status goes by the one already
    // there. Only "rejected" makes the justification missing again.
    exemption.isMissingJustification = document.status === 'rejected'
    return answer({ id: document.id })
  }

  world.api
    .get('/exemptions/:id/justifications', (c) => {
      const asked = exemptions.seen(c)
      const own = exemptions.proofs.filter(({ exemption }) => exemption === asked)
      return answer(own.map(({ document }) => document))
    })
    .get('/exemption_justifications/view/:proofId', (c) => {
      const { exemption, file } = proofOf(c)
      exemptions.seen(c, exemption.id)
      return found(file).answer()
    })
    .patch('/exemption_justifications/:proofId', decide(change))
    .post('/exemption_justifications/review/:proofId/admin', decide(review))
}
