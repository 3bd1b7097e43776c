import { useRawApi } from '@/api-sdk/core'
import { migrateExistingSsnToEmployee } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useStartSession } from '@/shared/common-mobile/session/useStartSession'
import { useFinishSignIn } from '../../../sign-in/useFinishSignIn'
import { MigrationPasswordCheck } from '../../../sign-up/MigrationPasswordCheck'
import type { FrNavigation, FrScreen } from '../../../typed'

export default function EmployeeOnboardingKnownSSNPassword({
  navigation,
  route,
}: FrScreen<'EmployeeOnboardingKnownSSNPassword'>) {
  const { ssn } = route.params
  const api = useRawApi()
  const startSession = useStartSession()
  const { signOut } = useIsLoggedIn()
  const { finishSignIn, isReady } = useFinishSignIn('onboarding')
  // This screen closes as soon as the account changes, and what follows still has to open.
  const root = navigation.getParent<FrNavigation>()

  /** The session goes on as the account that holds the number. Nothing of the first one stays. */
  async function joinAccount(password: string) {
    try {
      await startSession(
        () => migrateExistingSsnToEmployee(api, { ssn, password }),
        () => finishSignIn(password),
      )
    } catch (error) {
      if (!api.authHelpers.loggedIn()) signOut()
      throw error
    }
  }

  /** Everything begins anew for the other account, whose records tell what is still to ask. */
  const goOn = () =>
    root.reset({
      routes: [{ name: 'Dashboard' }, { name: 'EmployeeOnboardingIntroduction', params: { isProven: true } }],
    })

  return (
    <MigrationPasswordCheck
      pageName="known_ssn_password"
      isLoggedOut={false}
      submitButtonDisabled={!isReady}
      onMigrateAndLogin={joinAccount}
      onSubmit={goOn}
    />
  )
}
