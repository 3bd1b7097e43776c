import { BottomSheet, Button, Spacer } from '@/design-system'
import { useT } from '../../typed'

interface Props {
  visible: boolean
  onClose(): void
}

export function MedicalConversationEncryptedWithOldKeyBottomSheet({ visible, onClose }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={visible}
      emojis={['🔒']}
      title={t('medicalChat:encryption.securityCheck.title')}
      message={t('medicalChat:encryption.securityCheck.description')}
      closeButton="close"
      onClose={onClose}
    >
      <Spacer size="$px12" />
      <Button onPress={onClose}>{t('medicalChat:encryption.securityCheck.ok')}</Button>
    </BottomSheet.Modal>
  )
}
