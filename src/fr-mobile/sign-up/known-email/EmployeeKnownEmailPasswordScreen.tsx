import { useRawApi } from '@/api-sdk/core'
import { inviteRefusalOf, signUpEndpoints } from '@/api-sdk/fr/invitations'
import { useStartSession } from '@/shared/common-mobile/session/useStartSession'
import { useFinishSignIn } from '../../sign-in/useFinishSignIn'
import type { FrScreen } from '../../typed'
import { showRefusal } from '../invitation/showRefusal'
import { MigrationPasswordCheck } from '../MigrationPasswordCheck'

export default function EmployeeKnownEmailPassword({
  navigation,
  route,
}: FrScreen<'EmployeeKnownEmailPassword'>) {
  const { email, token, exempt: exempted } = route.params
  const api = useRawApi()
  const startSession = useStartSession()
  const { finishSignIn, isReady } = useFinishSignIn('onboarding')

  async function joinAccount(password: string) {
    try {
      await startSession(
        () => signUpEndpoints(api).migrateExistingEmailToEmployee({ email, password, token, exempted }),
        () => finishSignIn(password),
      )
    } catch (error) {
      const refusal = inviteRefusalOf(error)
      if (!refusal) throw error
      // It may have been used by the try before this one, whose answer was lost.
      showRefusal(navigation, refusal, token)
    }
  }

  return (
    <MigrationPasswordCheck
      pageName="known_email_password"
      isLoggedOut
      email={email}
      submitButtonDisabled={!isReady}
      onMigrateAndLogin={joinAccount}
    />
  )
}
