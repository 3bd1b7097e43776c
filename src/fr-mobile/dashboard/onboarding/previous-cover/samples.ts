import { sampleRoutes } from '@test/routes/samples'
import { previousCover } from './feature'

export const samples = sampleRoutes(
  previousCover,
  {},
  { member: 132, memberOf: { BeneficiaryAndInvitedSumUp: 133 } },
)
