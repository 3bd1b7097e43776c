import { useMedicalConversationPartDelete } from '@/api-sdk/clinic/conversations'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { BottomSheet, Button, showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { copyText } from '@/platform/clipboard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import type { ChatMessage } from '../../messages/ChatMessage'
import { useT } from '../../typed'

const canCopy = ({ text, attachment, isUnreadable }: ChatMessage) =>
  Boolean(text) && !attachment && !isUnreadable
const canDelete = ({ user, received }: ChatMessage) =>
  user.authorType === MedicalConversationAuthor.User && Boolean(received)

export const hasActions = (message: ChatMessage) =>
  !message.deleted && (canCopy(message) || canDelete(message))

interface Props {
  /** The sheet is open while there is one. */
  message?: ChatMessage
  onClose(): void
}

export function MedicalChatMessageActionBottomSheet({ message, onClose }: Props) {
  const t = useT()
  const deletePart = useMedicalConversationPartDelete().mutateAsync
  const { guard, isSending } = useSendGuard()

  async function copy({ text }: ChatMessage) {
    try {
      await copyText(text)
      showToast({ message: t('medicalChat:conversation.messageActions.copied') })
    } catch (error) {
      Logger.warn('Failed to copy a medical chat message', { error })
      tellFailure(error, t('medicalChat:conversation.messageActions.copyFailed'))
    }
    onClose()
  }

  async function remove({ _id, file }: ChatMessage) {
    try {
      // By the phone's id the server finds nothing, which passes for deleted.
      if (file) throw new Error('The server’s copy of the file isn’t known yet')
      await deletePart({ medicalConversationPartId: _id })
    } catch (error) {
      Logger.warn('Failed to delete a medical chat message', { error })
      tellFailure(error, t('medicalChat:conversation.messageActions.deleteFailed'))
    }
    onClose()
  }

  return (
    <BottomSheet.Modal
      visible={Boolean(message)}
      navTitle={t('medicalChat:conversation.messageActions.title')}
      closeButton="close"
      onClose={onClose}
    >
      {message && (
        <BottomSheet.Actions>
          {canCopy(message) && (
            <Button variant="secondary" icon="Copy" onPress={() => copy(message)}>
              {t('medicalChat:conversation.messageActions.copy')}
            </Button>
          )}
          {canDelete(message) && (
            <Button
              variant="danger-secondary"
              icon="Trash"
              progress={isSending}
              onPress={() => guard(() => remove(message))}
            >
              {t('medicalChat:conversation.messageActions.delete')}
            </Button>
          )}
        </BottomSheet.Actions>
      )}
    </BottomSheet.Modal>
  )
}
