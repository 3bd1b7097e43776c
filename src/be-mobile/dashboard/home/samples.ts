import { sampleRoutes } from '@test/routes/samples'
import { home } from './feature'

export const samples = sampleRoutes(home, {
  ArchiveReimbursementRequest: { reimbursementRequestId: 3501, userId: 2101 },
})
