import { useIsFocused } from '@react-navigation/native'
import { useEffect, type ReactNode } from 'react'
import { inviteRefusalOf, useEmployeeFromInviteTokenQuery } from '@/api-sdk/fr/invitations'
import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useFrNavigation, useT } from '../../typed'
import { showRefusal } from './showRefusal'

/** Lets an employee begin only with an invitation that can be used. Once it could, no failure takes the form away. */
export function InvitationCheck({ token, children }: { token: string | null; children: ReactNode }) {
  const t = useT()
  const navigation = useFrNavigation()
  // The sign-up refreshes every query while this screen lies below it, and the invitation is spent by then.
  const { data, error, refetch } = useEmployeeFromInviteTokenQuery(token, { enabled: useIsFocused() })
  const isGood = data !== undefined
  const refusal = isGood ? undefined : inviteRefusalOf(error)

  useEffect(() => {
    if (refusal) showRefusal(navigation, refusal, token)
  }, [refusal, navigation, token])

  if (isGood) return children
  if (!token) {
    return (
      <ErrorScreen
        title={t('app:notFound')}
        message={t('onboarding:invitation.missing')}
        buttonLabel={t('app:navigationBack')}
        onPress={navigation.goBack}
      />
    )
  }
  if (!error || refusal) return <LoadingScreenContainer />
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('onboarding:invitation.unchecked')}
      message={t.error(error)}
      error={error}
      buttonLabel={t('app:cta.retry')}
      onPress={refetch}
    />
  )
}
