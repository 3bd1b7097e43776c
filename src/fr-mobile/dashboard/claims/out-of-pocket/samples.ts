import { sampleRoutes } from '@test/routes/samples'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { outOfPocket } from './feature'

export const samples = sampleRoutes(outOfPocket, {
  OutOfPocketDetails: async (get) => ({
    careEvent: await get<CareEventPublic>('/care_events/9004/care_event_public'),
    outOfPocketAmount: 8000,
    isMissingJustification: false,
    isPending: false,
  }),
  OverpaidCareEventDetail: { careEvent: { id: 9001 } },
})
