import { Screen } from '@/design-system'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import type { FrScreen } from '../../../typed'

/** What follows in the flow for employees, and in a new employee's onboarding. */
const NEXT = {
  UnpaidLeaveSignSepa: 'UnpaidLeaveWaitingHellosign',
  EmployeeOnboardingSignSepa: 'EmployeeOnboardingWaitingHellosign',
} as const

export default function SignSepaScreen({ navigation, route }: FrScreen<keyof typeof NEXT>) {
  useTrackSigningTime('unpaid_leave')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <SepaDocumentSigner
        handleSuccess={() => navigation.replace(NEXT[route.name])}
        handleCancel={() => navigation.goBack()}
      />
    </Screen.Container>
  )
}
