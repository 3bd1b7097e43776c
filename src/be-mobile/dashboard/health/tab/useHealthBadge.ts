import { useMedicalConversationsNotSeenCountQuery } from '@/api-sdk/clinic/conversations'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { useHealthConsentNotice } from '../consent/notices'

/** Why the tab has a badge, if it has one. */
export function useHealthBadge() {
  const enabled = useHasStartSettled()
  const { data: unseen } = useMedicalConversationsNotSeenCountQuery({ enabled })
  const isNoticeDue = useHealthConsentNotice({ enabled })
  if (unseen?.count) return 'unseen'
  return isNoticeDue ? 'notice' : undefined
}
