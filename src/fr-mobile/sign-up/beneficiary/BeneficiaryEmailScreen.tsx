import type { FrScreen } from '../../typed'
import { EmailStep } from '../email/EmailStep'

export default function BeneficiaryEmail({ navigation, route }: FrScreen<'BeneficiaryEmail'>) {
  const { token } = route.params
  return (
    <EmailStep
      memberType="beneficiary"
      onSubmit={(email) => navigation.navigate('BeneficiaryPassword', { token, email })}
    />
  )
}
