import { useEffect } from 'react'
import { giveWay } from '@/shared/common-mobile/navigation/giveWay'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT, type EsScreen } from '../../../typed'

/** Where the link to a video session lands. It gives its place to the session. */
export default function UserVirtualBookingScreen({ navigation, route }: EsScreen<'UserVirtualBooking'>) {
  const sessionId = route.params.id
  const t = useT()
  useEffect(() => {
    if (!sessionId) return
    giveWay(navigation, 'ClinicBooking', { screen: 'UpcomingSessionResolution', params: { sessionId } })
  }, [navigation, sessionId])

  if (sessionId) return <LoadingScreenContainer />
  return <EsErrorScreen message={t('app:userVirtualBooking.incompleteLink')} showLogoutButton={false} />
}
