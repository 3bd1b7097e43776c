import { sampleRoutes } from '@test/routes/samples'
import { addBeneficiary } from './feature'

export const samples = sampleRoutes(
  addBeneficiary,
  { InviteBeneficiaryFromProfile: { insuranceProfileId: 273 } },
  { member: 171 },
)
