import { sampleRoutes } from '@test/routes/samples'
import { blockedRequests } from './feature'

export const samples = sampleRoutes(blockedRequests, {
  UnblockReimbursementRequest: { reimbursementRequestId: 3501 },
})
