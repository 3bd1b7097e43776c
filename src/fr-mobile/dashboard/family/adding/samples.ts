import { sampleRoutes } from '@test/routes/samples'
import { addBeneficiary } from './feature'

export const samples = sampleRoutes(
  addBeneficiary,
  {
    AddBeneficiaryInvite: { userId: 172, insuranceProfileId: 273 },
    InviteBeneficiaryFromProfile: { insuranceProfileId: 273 },
  },
  { member: 171 },
)
