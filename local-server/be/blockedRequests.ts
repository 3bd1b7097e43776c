import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, found, refuse } from '../http'
import { forbidden, type Area } from '../world'
import { beFamilies } from './families'

/** The type of the document that each field names. */
const PAPERS = {
  insurance_document_id: 'claim',
  medical_document_id: 'prescription',
  mutuality_document_id: 'mutuality_document',
  dental_form_document_id: 'dental_form',
  medical_imagery_document_id: 'medical_imagery',
  detailed_quote_document_id: 'detailed_quote',
}

const unblocking = z.object({ textual_explanation: z.string() }).catchall(z.int())

/** Completing a blocked request. `GET /local/be/unblockings` lists what was sent. */
export const beBlockedRequests: Area = (world) => {
  const families = world.state(beFamilies)
  const unblockings: object[] = []

  function ownRequest(c: Context) {
    const { user } = families.me(c)
    const request = found(families.requests.find(({ id }) => String(id) === c.req.param('id')))
    return request.userId === user.id ? request : forbidden()
  }

  world.api
    .get('/reimbursement_request/:id', (c) => answer(ownRequest(c)))
    .post('/reimbursement_request/:id/unblock', async (c) => {
      const request = ownRequest(c)
      const { textual_explanation, ...papers } = await body(c, unblocking)
      if (request.status !== 'blocked') refuse(409, 409, 'NOT_BLOCKED')
      for (const [field, id] of Object.entries(papers)) {
        // Whoever sends a paper for somebody who hides their care can name it, though they don't see it.
        const { type, userId } = found(families.documents.find((one) => one.id === id))
        if (userId !== request.beneficiaryId) forbidden()
        if (type !== PAPERS[field as keyof typeof PAPERS]) refuse(400, 400, `${field}: not for a ${type}`)
      }
      request.status = 'in_progress'
      unblockings.push({ id: request.id, textual_explanation, ...papers })
      return answer(request)
    })

  world.local.get('/be/unblockings', (c) => c.json(unblockings))
}
