import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useSpaces } from '@/api-sdk/content/spaces'
import { Action, Screen, ServiceButton, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { SessionsNotice } from '@/shared/clinic/booking/sessions/SessionsNotice'
import { useUpcomingSessions } from '@/shared/clinic/booking/sessions/useSessions'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { useT, type Open } from '../../../typed'
import { ConversationsSection } from './ConversationsSection'
import { useGetForYouMedicalConversations } from './forYouConversations'
import { groupSessions } from './forYouSessions'
import { ProgramsSections } from './ProgramsSections'
import { SessionsSection } from './SessionsSection'
import { SpacesSection } from './SpacesSection'
import { useTabPrograms } from './useTabPrograms'
import { useTrackHealthTabViewed } from './useTrackHealthTabViewed'

/** Each section has its own request, and says by itself when that fails. */
export function HealthTabLayout({ open }: { open: Open }) {
  const t = useT()
  const conversations = useGetForYouMedicalConversations()
  const upcoming = useUpcomingSessions()
  const groups = groupSessions(upcoming.sessions, useToday())
  const queries = [conversations.query, upcoming.query]
  const spaces = useSpaces({})
  const programs = useTabPrograms()
  const refresh = useRefresh('health_tab', [...queries, spaces, ...programs.queries])
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  useTrackHealthTabViewed(
    programs.isLoading || queries.some(({ isFetched, data }) => !isFetched && !data),
    conversations.medicalConversations.length,
    groups,
    programs,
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
        <SessionsSection group="today" sessions={groups.today} />
        <ConversationsSection {...conversations} open={open} />
        <SessionsNotice query={upcoming.query} />
        <SessionsSection group="invitations" sessions={groups.invitations} />
        <ProgramsSections {...programs} />
        <SpacesSection query={spaces} open={open} />
        <SessionsSection group="later" sessions={groups.later} />
        <Action
          title={t('app:healthTab.findDoctor.title')}
          subtitle={t('app:healthTab.findDoctor.subtitle')}
          decorProps={{ type: 'icon', visual: 'MapLocation', size: 'size32', variant: 'action' }}
          onPress={open('KivoMapSearch')}
        />
      </VStack>
    </Screen.ScrollView>
  )
}
