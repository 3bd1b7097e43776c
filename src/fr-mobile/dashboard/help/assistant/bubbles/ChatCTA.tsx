import { useStoredString } from '@/foundation/stored'
import { useOpenSyncIntercomConversation } from '@/shared/common-mobile/support-chat/messenger'
import { useT } from '../../../../typed'
import { SYNC_CONVERSATION_ID_STORAGE_KEY } from '../conversation/contact'
import { SyncHelpButton } from '../SyncHelpButton'

/** Opens the conversation that support has with the member about this contact. */
export function ChatCTA() {
  const t = useT()
  const [conversationId] = useStoredString(SYNC_CONVERSATION_ID_STORAGE_KEY)
  const openConversation = useOpenSyncIntercomConversation()
  if (!conversationId) return null
  return (
    <SyncHelpButton
      subtitleOverride={t('app:automatedAnswer.common.multipleFollowupChannels.syncConversationSubtitle')}
      hideCaret
      onPressOverride={() => openConversation(conversationId)}
    />
  )
}
