import type { FrScreen } from '../../typed'
import { EmailStep } from '../email/EmailStep'

export default function BeneficiaryEmail({ navigation, route }: FrScreen<'BeneficiaryEmail'>) {
  const { token } = route.params
  return (
    // The invitation of somebody else begins with an empty field.
    <EmailStep
      key={token}
      memberType="beneficiary"
      onSubmit={(email) => navigation.navigate('BeneficiaryPassword', { token, email })}
    />
  )
}
