import { sampleRoutes } from '@test/routes/samples'
import { price } from './feature'

export const samples = sampleRoutes(
  price,
  {
    EmployeeCoverage: { showSuccessModal: true, startDate: '2026-01-01' },
    EmployeeBeneficiaryCoverage: undefined,
    IndividualCoverage: undefined,
    IndividualBeneficiaryCoverage: undefined,
  },
  {
    memberOf: {
      EmployeeBeneficiaryCoverage: 102,
      IndividualCoverage: 160,
      IndividualBeneficiaryCoverage: 161,
    },
  },
)
