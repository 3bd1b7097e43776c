import { BottomSheet, Button } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  isVisible: boolean
  onClose(): void
  onValidate(): void
}

export function VideoQuitConfirmationModal({ isVisible, onClose, onValidate }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={isVisible}
      title={t('medicalChat:videoChat.leaveConfirmationModal.title')}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={onClose}>
          {t('medicalChat:videoChat.leaveConfirmationModal.no')}
        </Button>
        <Button
          size="lg"
          variant="danger-secondary"
          onPress={() => {
            onValidate()
            onClose()
          }}
        >
          {t('medicalChat:videoChat.leaveConfirmationModal.yes')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
