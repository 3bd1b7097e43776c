import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { inviteRefusalOf, useEmployeeFromInviteTokenQuery } from '@/api-sdk/fr/invitations'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { Button, Screen } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT, type FrScreen } from '../../typed'
import { InvitationNotice } from './InvitationNotice'

/** An invitation begins signed out, also one that joins an account. The link of one that is over only opens the app. */
export default function SignupEmployeeLoggedIn({ navigation, route }: FrScreen<'EmployeeInviteLoggedIn'>) {
  const { token, isFromRelative } = route.params
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const userId = useCurrentUserId()
  const user = useUserQuery(userId)
  const states = useUserStatesQuery(userId, false, false)
  const invitation = useEmployeeFromInviteTokenQuery(token, { enabled: !isFromRelative })
  const refusal = inviteRefusalOf(invitation.error)
  // Signed out, a new one can be asked for.
  const isExpired = refusal === 'expired'
  // The server checks no relative's invitation beforehand. Whoever is covered as a relative has used theirs.
  const isUsed =
    isFromRelative && states.data?.some(({ type, isEnded }) => type === 'beneficiary' && !isEnded)
  const isOver = isUsed || (refusal !== undefined && !isExpired)

  useEffect(() => {
    if (isOver) navigation.goBack()
  }, [isOver, navigation])

  if (isOver) return <LoadingScreenContainer />
  const check = isFromRelative ? states : invitation
  // The server may accept an invitation without saying anything of it.
  if (!user.data || (check.data === undefined && !isExpired)) return <PendingPage queries={[user, check]} />
  return (
    <InvitationNotice
      tumbit="think"
      navLeftItem={<Screen.BackButton visual="Close" />}
      title={t('onboarding:signupEmployeeLoggedInScreen.title')}
      paragraphs={[
        t('onboarding:signupEmployeeLoggedInScreen.message'),
        // Only an employer's can be added to an account that exists.
        ...(isFromRelative
          ? []
          : [t('onboarding:signupEmployeeLoggedInScreen.account', { email: user.data.email })]),
      ]}
      ctas={
        <Button size="lg" onPress={logout}>
          {t('app:cta.logout')}
        </Button>
      }
    />
  )
}
