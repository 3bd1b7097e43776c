import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { inviteRefusalOf, useEmployeeFromInviteTokenQuery } from '@/api-sdk/fr/invitations'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { Button, Screen } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT, type FrScreen } from '../../typed'
import { InvitationNotice } from './InvitationNotice'

/** An invitation begins signed out, also one that joins an account. The link of one that is over only opens the app. */
export default function SignupEmployeeLoggedIn({ navigation, route }: FrScreen<'EmployeeInviteLoggedIn'>) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const user = useUserQuery(useCurrentUserId())
  const invitation = useEmployeeFromInviteTokenQuery(route.params.token)
  const refusal = inviteRefusalOf(invitation.error)
  // Signed out, a new one can be asked for.
  const isExpired = refusal === 'expired'
  const isOver = refusal !== undefined && !isExpired

  useEffect(() => {
    if (isOver) navigation.goBack()
  }, [isOver, navigation])

  if (isOver) return <LoadingScreenContainer />
  if (!user.data || !(invitation.data || isExpired)) return <PendingPage queries={[user, invitation]} />
  return (
    <InvitationNotice
      tumbit="think"
      navLeftItem={<Screen.BackButton visual="Close" />}
      title={t('onboarding:signupEmployeeLoggedInScreen.title')}
      paragraphs={[
        t('onboarding:signupEmployeeLoggedInScreen.message'),
        t('onboarding:signupEmployeeLoggedInScreen.account', { email: user.data.email }),
      ]}
      ctas={
        <Button size="lg" onPress={logout}>
          {t('app:cta.logout')}
        </Button>
      }
    />
  )
}
