import { sampleRoutes } from '@test/routes/samples'
import { onboardingIdentity } from './feature'

const ssn = '193036912345605'

export const samples = sampleRoutes(
  onboardingIdentity,
  {
    EmployeeOnboardingSSNScanResult: { firstName: 'Inès', lastName: 'Faure', ssn: '291027505678997' },
    EmployeeOnboardingKnownSSN: { ssn },
    EmployeeOnboardingKnownSSNPassword: { ssn },
  },
  { member: 130 },
)
