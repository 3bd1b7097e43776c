import { millisecondsInWeek } from 'date-fns/constants'
import { BottomSheet, Button, Spacer } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { useStoredString } from '@/foundation/stored'
import { useNow } from '@/foundation/today'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useT } from '../../typed'

const LAST_SEEN_KEY = 'LAST_SEEN_MEDICAL_CONVERSATION_ACTIVATE_NOTIFICATION'

/** Who has just written wants to hear of the answer. Closed, the sheet stays away for a week. */
export function MedicalConversationActivateNotificationsBottomSheet({
  hasSentMessage,
}: {
  hasSentMessage: boolean
}) {
  const t = useT()
  const { notificationPermission, requestNotificationPermission } = useNotificationPermission()
  // What an iPhone delivers quietly makes no sound and stays off the lock screen: the answer would wait there unseen.
  const isUnheard = notificationPermission !== undefined && notificationPermission !== 'granted'
  const [lastSeen, setLastSeen] = useStoredString(LAST_SEEN_KEY)
  const now = useNow()
  const wasSeenLately = !!lastSeen && createDate(lastSeen).getTime() >= now - millisecondsInWeek
  return (
    <BottomSheet.Modal
      visible={hasSentMessage && isUnheard && !wasSeenLately}
      title={t('medicalChat:activateNotificationModal.title')}
      message={t.rich('medicalChat:activateNotificationModal.description')}
      closeButton="close"
      onClose={() => setLastSeen(new Date().toISOString())}
    >
      <Spacer size="$px32" />
      <Button onPress={() => requestNotificationPermission({ canOpenSettings: true })}>
        {t('medicalChat:activateNotificationModal.openSettings')}
      </Button>
    </BottomSheet.Modal>
  )
}
