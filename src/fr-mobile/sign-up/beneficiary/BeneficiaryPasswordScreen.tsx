import type { FrScreen } from '../../typed'
import { OnboardingPassword } from '../OnboardingPassword'

export default function BeneficiaryPassword({ route }: FrScreen<'BeneficiaryPassword'>) {
  const { email, token } = route.params
  return <OnboardingPassword authUrl="/beneficiary-signup" accountData={{ email, token }} />
}
