import { useEffect } from 'react'
import type { ScreenProps } from '@/shared/common-mobile/app/feature'
import type { MedicalChatVideoRoutes } from './feature'
import VideoScreen from './VideoScreen'

export default function MedicalChatVideoScreen({
  navigation,
  route,
}: ScreenProps<MedicalChatVideoRoutes, 'MedicalChatVideoScreen'>) {
  const sessionId = route.params?.sessionId
  useEffect(() => {
    if (!sessionId) navigation.goBack()
  }, [navigation, sessionId])
  return sessionId ? <VideoScreen route={{ params: { sessionId } }} /> : null
}
