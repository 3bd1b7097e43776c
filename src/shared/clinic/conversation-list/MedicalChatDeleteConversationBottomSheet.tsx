import { useMedicalConversationDelete } from '@/api-sdk/clinic/conversations'
import { BottomSheet, Button } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { forgetDrafts } from '../conversation/composer/drafts'
import { outbox } from '../conversation/outbox'
import { useT } from '../typed'

interface Props {
  /** The sheet shows while it is set. */
  medicalConversationToDeleteId?: string | null
  onClose(deleted: boolean): void
  /** The sheet stays for another try, unless the caller closes it. */
  onError(error: unknown): void
}

export function MedicalChatDeleteConversationBottomSheet(props: Props) {
  const { medicalConversationToDeleteId: medicalConversationId, onClose, onError } = props
  const t = useT()
  const deletion = useMedicalConversationDelete()
  const { guard } = useSendGuard()
  // Also while the sheet slides away.
  const isBusy = deletion.isPending || deletion.isSuccess

  const remove = () =>
    guard(async () => {
      if (!medicalConversationId) return
      const close = () => {
        outbox.forget(outbox.read(medicalConversationId))
        forgetDrafts(medicalConversationId)
        onClose(true)
      }
      await deletion.mutateAsync({ medicalConversationId }).then(close, onError)
    })

  return (
    <BottomSheet.Modal
      visible={Boolean(medicalConversationId)}
      title={t('medicalChat:conversation.deleteConversationModalTitle')}
      message={t('medicalChat:conversation.deleteConversationModalBody')}
      onClose={() => onClose(false)}
      onHide={deletion.reset}
    >
      <BottomSheet.Actions>
        <Button variant="danger" progress={isBusy} onPress={remove}>
          {t('medicalChat:conversation.actions.deleteConversation')}
        </Button>
        <Button variant="secondary" disabled={isBusy} onPress={() => onClose(false)}>
          {t('medicalChat:conversation.actions.cancel')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
