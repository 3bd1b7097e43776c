import { sampleRoutes } from '@test/routes/samples'
import { signUp } from './feature'

const token = 'fr-employee-1'
const email = 'basile@home.example.test'
const name = { firstName: 'Samir', lastName: 'Tessier' }

export const samples = sampleRoutes(signUp, {
  BeneficiaryEmail: { token: 'fr-beneficiary-1' },
  BeneficiaryPassword: { token: 'fr-beneficiary-1', email },
  EmployeeSignupEmail: { token },
  EmployeeSignupPassword: { token, email },
  EmployeeExemptionWelcome: { token: 'fr-exemption-1' },
  EmployeeExemptionName: { token: 'fr-exemption-1' },
  EmployeeExemptionEmail: { token: 'fr-exemption-1', ...name },
  EmployeeExemptionPassword: { token: 'fr-exemption-1', ...name, email },
  EmployeeKnownEmail: { token, email, exempt: false },
  EmployeeKnownEmailPassword: { token, email, exempt: false },
  EmployeeInviteExpired: { token: 'fr-employee-expired' },
  EmployeeInviteLoggedIn: { token },
})
