import { sampleRoutes } from '@test/routes/samples'
import { cares } from './feature'

const physiotherapy = { careEventKey: { policyId: 2401, careEventId: 3002 } }

export const samples = sampleRoutes(cares, {
  CareEventDetails: physiotherapy,
  CareEventCareActsDetails: physiotherapy,
  CareEventPaymentsDetail: physiotherapy,
})
