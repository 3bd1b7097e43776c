import { first, sampleRoutes } from '@test/routes/samples'
import type { WorkStoppage } from '@/api-sdk/fr/records/prevoyance'
import { prevoyance } from './feature'

export const samples = sampleRoutes(prevoyance, {
  PrevoyanceEventDetails: { prevoyanceEventId: 9501, prevoyanceEventType: 'work_stoppage' },
  PrevoyanceDocumentDetails: async (get) => ({
    prevoyanceDocument: first((await get<WorkStoppage>('/member/work_stoppages/9501')).documents),
  }),
})
