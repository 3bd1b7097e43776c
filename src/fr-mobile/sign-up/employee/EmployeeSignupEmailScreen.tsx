import type { FrScreen } from '../../typed'
import { CheckedEmailStep } from '../email/CheckedEmailStep'
import { InvitationCheck } from '../invitation/InvitationCheck'

export default function EmployeeSignupEmail({ navigation, route }: FrScreen<'EmployeeSignupEmail'>) {
  const { token } = route.params
  return (
    <InvitationCheck token={token}>
      <CheckedEmailStep
        token={token}
        exempt={false}
        onNewEmail={(email) => navigation.navigate('EmployeeSignupPassword', { token, email })}
      />
    </InvitationCheck>
  )
}
