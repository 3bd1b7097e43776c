import { sampleRoutes } from '@test/routes/samples'
import { family } from './feature'

const zoe = { insuranceProfileId: 203 }

export const samples = sampleRoutes(family, {
  BeneficiaryProfile: zoe,
  UpdateBeneficiaryProfile: { insuranceProfileId: 201 },
  UpdateBirthDate: zoe,
  UpdateChildIban: zoe,
  UpdateSsn: zoe,
  UpdateParentNumbers: zoe,
  UpdateAddress: { userId: 101 },
  UpdateBeneficiarySettlementIban: { ibanOwnerUserId: '101' },
  DeleteBeneficiaryNotAllowedModal: { userId: 101, engagementEndDate: '2030-06-30' },
})
