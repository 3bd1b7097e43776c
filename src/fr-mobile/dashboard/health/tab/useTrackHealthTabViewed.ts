import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

/** Analytics expects a count and a flag for every kind of section, also for those that the tab doesn't have. */
const shownOnTab = (conversations: number) => ({
  default_count: 0,
  enrolled_programs_count: 0,
  featured_count: 0,
  future_appointments_count: 0,
  invitations_count: 0,
  items_count: 0,
  medical_conversations_count: conversations,
  recommended_programs_count: 0,
  sessions_count: 0,
  today_appointments_count: 0,
  urgent_count: 0,
  content_shown_above_space_count: conversations,
  showDefaultPromotionalItems: false,
  showInProgressPrograms: false,
  showFeaturedPromotionalItems: false,
  showInvitations: false,
  showMedicalConversations: conversations > 0,
  showOtherAppointments: false,
  showRecommendedPrograms: false,
  showTodayAppointments: false,
  showUrgentPromotionalItems: false,
})

/** Once for each visit, when loading is over. */
export function useTrackHealthTabViewed(isLoading: boolean, conversations: number) {
  const { trackEvent } = useTracking()
  const latest = useLatest(conversations)
  useFocusEffect(
    useCallback(() => {
      if (isLoading) return
      const item = shownOnTab(latest.current)
      trackEvent({ name: 'screen_viewed', properties: { content: 'health_tab', item } })
    }, [isLoading, latest, trackEvent]),
  )
}
