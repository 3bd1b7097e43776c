import { sampleRoutes } from '@test/routes/samples'
import { requests } from './feature'

export const samples = sampleRoutes(requests, {
  ReimbursementDetails: { requestId: 6702 },
  ReimbursementTimeline: { requestId: 6703 },
})
