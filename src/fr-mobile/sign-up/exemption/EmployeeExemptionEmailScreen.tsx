import type { FrScreen } from '../../typed'
import { CheckedEmailStep } from '../email/CheckedEmailStep'

export default function EmployeeExemptionEmail({ navigation, route }: FrScreen<'EmployeeExemptionEmail'>) {
  return (
    <CheckedEmailStep
      token={route.params.token}
      exempt
      onNewEmail={(email) => navigation.navigate('EmployeeExemptionPassword', { ...route.params, email })}
    />
  )
}
