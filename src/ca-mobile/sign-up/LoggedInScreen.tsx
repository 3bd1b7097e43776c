import { useEffect } from 'react'
import { useGetPersonOnboardingQuery } from '@/api-sdk/ca/onboarding'
import { isRefusal } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { CaErrorScreen } from '../CaErrorScreen'
import { useT, type CaScreen } from '../typed'
import { NoInvitationScreen } from './NoInvitationScreen'

/** An invitation makes an account, so it begins signed out. The link of one that can't be used only opens the app. */
export default function EmployeeInviteLoggedIn({ navigation, route }: CaScreen<'EmployeeInviteLoggedIn'>) {
  const t = useT()
  const { token } = route.params
  const { data: invitation, error, refetch } = useGetPersonOnboardingQuery(token)
  const isRefused = isRefusal(error)

  useEffect(() => {
    if (isRefused) navigation.goBack()
  }, [isRefused, navigation])

  if (isRefused) return <LoadingScreenContainer />
  if (!invitation) return <NoInvitationScreen {...{ token, error, refetch }} />
  return (
    <CaErrorScreen
      title={t('app:invitation.loggedIn.title')}
      message={t('app:invitation.loggedIn.message')}
    />
  )
}
