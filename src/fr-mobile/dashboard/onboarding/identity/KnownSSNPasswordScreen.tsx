import { useState } from 'react'
import { SessionEndedError, useCurrentUserId, useRawApi } from '@/api-sdk/core'
import { migrateExistingSsnToEmployee } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUserPendingOnboardingsQuery } from '@/api-sdk/fr/insurance/userStates'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useStartSession } from '@/shared/common-mobile/session/useStartSession'
import { useFinishSignIn } from '../../../sign-in/useFinishSignIn'
import { MigrationPasswordCheck } from '../../../sign-up/MigrationPasswordCheck'
import { useT, type FrNavigation, type FrScreen } from '../../../typed'

export default function EmployeeOnboardingKnownSSNPassword({
  navigation,
  route,
}: FrScreen<'EmployeeOnboardingKnownSSNPassword'>) {
  const { ssn } = route.params
  const t = useT()
  const api = useRawApi()
  const { data, refetch } = useUserPendingOnboardingsQuery(useCurrentUserId())
  const [wasInvited] = useState(Boolean(data?.pendingEmployeeOnboarding))
  const startSession = useStartSession()
  const { signOut, loseSession } = useIsLoggedIn()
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
      else if (await hasMoved()) {
        loseSession(t('onboarding:employeeOnboardingKnownSSNScreen.joined'))
        throw new SessionEndedError()
      }
      throw error
    }
  }

  /** Then the answer was lost, with the tokens of the account that has the invitation now. This one has nothing left. */
  const hasMoved = async () => wasInvited && !(await refetch()).data?.pendingEmployeeOnboarding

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
