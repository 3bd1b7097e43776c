import { useStoredString } from '@/foundation/stored'
import {
  useDisplayIntercomUserConversationsList,
  useOpenSyncIntercomConversation,
} from '@/shared/common-mobile/support-chat/messenger'
import { useT } from '../../../../typed'
import { SYNC_CONVERSATION_ID_STORAGE_KEY } from '../conversation/contact'
import { SyncHelpButton } from '../SyncHelpButton'

/** Opens the conversation that support has with the member about this contact. Its id may be lost with an answer. */
export function ChatCTA() {
  const t = useT()
  const [conversationId] = useStoredString(SYNC_CONVERSATION_ID_STORAGE_KEY)
  const openConversation = useOpenSyncIntercomConversation()
  const openList = useDisplayIntercomUserConversationsList()
  return (
    <SyncHelpButton
      subtitleOverride={t('app:automatedAnswer.common.multipleFollowupChannels.syncConversationSubtitle')}
      hideCaret
      onPressOverride={() => (conversationId ? openConversation(conversationId) : openList())}
    />
  )
}
