import { sampleRoutes } from '@test/routes/samples'
import { bank } from './feature'

export const samples = sampleRoutes(
  bank,
  { UpdatePaymentCardSuccess: { currentCardId: null } },
  { member: 171 },
)
