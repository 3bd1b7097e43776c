import { sampleRoutes } from '@test/routes/samples'
import { signUp } from './feature'

const token = 'ca-invite-1'

export const samples = sampleRoutes(signUp, {
  EmployeeSignupEmail: { token },
  EmployeeSignupPassword: { token, email: 'emile.gagnon@example.test', personOnboarding: { id: 1 } },
  EmployeeInviteLoggedIn: { token },
})
