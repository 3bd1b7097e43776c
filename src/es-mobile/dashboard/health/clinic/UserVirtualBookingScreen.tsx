import { StackActions } from '@react-navigation/native'
import { useEffect } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT, type EsScreen } from '../../../typed'

/** Where the link to a video session lands. It gives its place to the session. */
export default function UserVirtualBookingScreen({ navigation, route }: EsScreen<'UserVirtualBooking'>) {
  const sessionId = route.params.id
  const t = useT()
  useEffect(() => {
    if (!sessionId) return
    // Replaced by the inner screen's plain name, this route would stay below it.
    const inner = { screen: 'UpcomingSessionResolution', params: { sessionId } }
    navigation.dispatch(StackActions.replace('ClinicBooking', inner))
  }, [navigation, sessionId])

  if (sessionId) return <LoadingScreenContainer />
  return <EsErrorScreen message={t('app:userVirtualBooking.incompleteLink')} showLogoutButton={false} />
}
