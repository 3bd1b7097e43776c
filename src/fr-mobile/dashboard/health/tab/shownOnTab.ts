import type { groupItems } from './feed'
import type { SessionGroups } from './forYouSessions'
import type { TabPrograms } from './useTabPrograms'

interface Feed {
  items: ReturnType<typeof groupItems>
  conversations: { medicalConversations: readonly unknown[] }
  sessions: SessionGroups
  programs: Pick<TabPrograms, 'inProgress' | 'recommended'>
}

/** Analytics expects a count and a flag for every kind of section. */
export function shownOnTab({ items, conversations, sessions, programs }: Feed) {
  const { urgent, featured } = items
  const { medicalConversations } = conversations
  const { today, invitations, later } = sessions
  const { inProgress, recommended } = programs
  const aboveSpaces = [urgent, medicalConversations, today, invitations, featured, inProgress, recommended]
  return {
    default_count: items.default.length,
    enrolled_programs_count: inProgress.length,
    featured_count: featured.length,
    future_appointments_count: later.length,
    invitations_count: invitations.length,
    items_count: urgent.length + featured.length + items.default.length,
    medical_conversations_count: medicalConversations.length,
    recommended_programs_count: recommended.length,
    sessions_count: today.length + invitations.length + later.length,
    today_appointments_count: today.length,
    urgent_count: urgent.length,
    content_shown_above_space_count: aboveSpaces.flat().length,
    showDefaultPromotionalItems: items.default.length > 0,
    showInProgressPrograms: inProgress.length > 0,
    showFeaturedPromotionalItems: featured.length > 0,
    showInvitations: invitations.length > 0,
    showMedicalConversations: medicalConversations.length > 0,
    showOtherAppointments: later.length > 0,
    showRecommendedPrograms: recommended.length > 0,
    showTodayAppointments: today.length > 0,
    showUrgentPromotionalItems: urgent.length > 0,
  }
}
