import { useEffect } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { useCurrentUserId } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../typed'
import { TriageMedicalConversation } from './TriageMedicalConversation'

export default function MedicalChatScreen({ route }: FrScreen<'MedicalChat'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const { trackEvent } = useTracking()
  const { data: conversations } = useMedicalConversationsForListQuery()

  useEffect(() => {
    if (!conversations) return
    const item = { user_id: String(userId), user_conversations_count: String(conversations.length) }
    trackEvent({ name: 'screen_viewed', properties: { content: 'medical_chat', item } })
  }, [conversations, userId, trackEvent])

  const title = t('app:triageMedicalConversation.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <TriageMedicalConversation {...route.params} />
      </Screen.ScrollView>
    </Screen.Container>
  )
}
