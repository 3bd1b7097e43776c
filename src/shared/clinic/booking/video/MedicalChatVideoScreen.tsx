import { useEffect } from 'react'
import type { ScreenProps } from '@/shared/common-mobile/app/feature'
import { giveWay } from '@/shared/common-mobile/navigation/giveWay'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import type { MedicalChatVideoRoutes } from './feature'

/** Where a notification of a call lands. It gives its place to the call. */
export default function MedicalChatVideoScreen({
  navigation,
  route,
}: ScreenProps<MedicalChatVideoRoutes, 'MedicalChatVideoScreen'>) {
  const sessionId = route.params?.sessionId
  useEffect(() => {
    if (!sessionId) return navigation.goBack()
    giveWay(navigation, 'ClinicBooking', {
      screen: 'ClinicMobileVideoSessionContainer',
      params: { sessionId },
    })
  }, [navigation, sessionId])
  return <LoadingScreenContainer />
}
