import type { FrScreen } from '../../typed'
import { OnboardingPassword } from '../OnboardingPassword'

export default function EmployeeExemptionPassword({ route }: FrScreen<'EmployeeExemptionPassword'>) {
  const { firstName, lastName, email, token } = route.params
  return (
    <OnboardingPassword
      authUrl="/exemption-signup"
      accountData={{ first_name: firstName, last_name: lastName, email, token }}
      isExempt
    />
  )
}
