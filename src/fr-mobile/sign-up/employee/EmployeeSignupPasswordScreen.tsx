import type { FrScreen } from '../../typed'
import { OnboardingPassword } from '../OnboardingPassword'

export default function EmployeeSignupPassword({ route }: FrScreen<'EmployeeSignupPassword'>) {
  const { email, token } = route.params
  return <OnboardingPassword authUrl="/employee-signup" accountData={{ email, token }} />
}
