import { BottomSheet, Button } from '@/design-system'
import { canDerive } from '@/encryption/derivePasswordHashes'
import { useEncryptionKeyAlgorithmQuery } from '@/encryption/endpoints'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../../typed'

interface Props {
  visible: boolean
  onClose(): void
}

/**
 * Only a new sign-in brings the key, so nobody is asked for one that can’t. Whoever logs out for it comes back to what they
 * couldn’t send.
 */
export function MedicalConversationEncryptedWithOldKeyBottomSheet({ visible, onClose }: Props) {
  const t = useT()
  const shellT = useShellT()
  const { loseSession } = useIsLoggedIn()
  const { data: algorithm } = useEncryptionKeyAlgorithmQuery({ enabled: visible })
  return (
    <BottomSheet.Modal
      visible={visible && canDerive(algorithm)}
      emojis={['🔒']}
      title={t('medicalChat:encryption.securityCheck.title')}
      message={t('medicalChat:encryption.securityCheck.description')}
      closeButton="close"
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button onPress={() => loseSession()}>{shellT('app:logoutSubmit')}</Button>
        <Button variant="secondary" onPress={onClose}>
          {t('medicalChat:encryption.securityCheck.ok')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
