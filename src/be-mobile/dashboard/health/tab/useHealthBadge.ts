/*
 * Picks one reason for the badge on the Health tab from three sources. All three wait until the
 * app's start has settled, so they don't compete with it.
 */
import { useMedicalConversationsNotSeenCountQuery } from '@/api-sdk/clinic/conversations'
import { useHasSessionNews } from '@/shared/clinic/booking/sessions/sessionNotes'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { useHealthConsentNotice } from '../consent/notices'

/** Why the tab has a badge, if it has one. */
export function useHealthBadge() {
  const enabled = useHasStartSettled()
  const { data: unseen } = useMedicalConversationsNotSeenCountQuery({ enabled })
  const hasSessionNews = useHasSessionNews({ enabled })
  const isNoticeDue = useHealthConsentNotice({ enabled })
  // The order is the priority: unseen messages hide session news, which hides a due notice. A
  // count of 0 or one that hasn't loaded falls through to the next reason.
  if (unseen?.count) return 'unseen'
  if (hasSessionNews) return 'appointment'
  return isNoticeDue ? 'notice' : undefined
}
