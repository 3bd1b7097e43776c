import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { Screen, ServiceButton, VStack } from '@/design-system'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { useT, type Open } from '../../../typed'
import { ConversationsSection } from './ConversationsSection'
import { useGetForYouMedicalConversations } from './forYouConversations'
import { useTrackHealthTabViewed } from './useTrackHealthTabViewed'

/** Each section has its own request, and says by itself when that fails. */
export function HealthTabLayout({ open }: { open: Open }) {
  const t = useT()
  const conversations = useGetForYouMedicalConversations()
  const refresh = useRefresh('health_tab', [conversations.query])
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  useTrackHealthTabViewed(
    !conversations.query.isFetched && !conversations.query.data,
    conversations.medicalConversations.length,
  )

  return (
    <Screen.ScrollView scrollRef={list} edges={[]} {...refresh}>
      <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
        <ServiceButton
          title={t('app:kivoClinicNavigation.body.conversations.askQuestion')}
          subtitle={t('app:healthTab.ask.subtitle')}
          icon="MedicalChat"
          iconGradient="orange-to-purple"
          onPress={open('MedicalChat')}
        />
        <ConversationsSection {...conversations} open={open} />
      </VStack>
    </Screen.ScrollView>
  )
}
