import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { SessionGroups } from './forYouSessions'
import type { TabPrograms } from './useTabPrograms'

type Programs = Pick<TabPrograms, 'inProgress' | 'recommended'>

/** Analytics expects a count and a flag for every kind of section, also for those that the tab doesn't have. */
const shownOnTab = (
  conversations: number,
  { today, invitations, later }: SessionGroups,
  { inProgress, recommended }: Programs,
) => ({
  default_count: 0,
  enrolled_programs_count: inProgress.length,
  featured_count: 0,
  future_appointments_count: later.length,
  invitations_count: invitations.length,
  items_count: 0,
  medical_conversations_count: conversations,
  recommended_programs_count: recommended.length,
  sessions_count: today.length + invitations.length + later.length,
  today_appointments_count: today.length,
  urgent_count: 0,
  content_shown_above_space_count:
    conversations + invitations.length + today.length + inProgress.length + recommended.length,
  showDefaultPromotionalItems: false,
  showInProgressPrograms: inProgress.length > 0,
  showFeaturedPromotionalItems: false,
  showInvitations: invitations.length > 0,
  showMedicalConversations: conversations > 0,
  showOtherAppointments: later.length > 0,
  showRecommendedPrograms: recommended.length > 0,
  showTodayAppointments: today.length > 0,
  showUrgentPromotionalItems: false,
})

/** Once for each visit, when loading is over. */
export function useTrackHealthTabViewed(
  isLoading: boolean,
  conversations: number,
  sessions: SessionGroups,
  programs: Programs,
) {
  const { trackEvent } = useTracking()
  const latest = useLatest(shownOnTab(conversations, sessions, programs))
  useFocusEffect(
    useCallback(() => {
      if (isLoading) return
      trackEvent({ name: 'screen_viewed', properties: { content: 'health_tab', item: latest.current } })
    }, [isLoading, latest, trackEvent]),
  )
}
