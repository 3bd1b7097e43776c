/*
 * Asks for confirmation before the test starts over. The parent owns the visibility, so confirming
 * first calls `onClose` and then `restart` from the context, while the close button calls
 * `onClose` alone and leaves the result as it is.
 */
import { BottomSheet, Button } from '@/design-system'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'

interface Props {
  isVisible: boolean
  onClose(): void
}

export function AcuityRetakeVisionTestModal({ isVisible, onClose }: Props) {
  const t = useT()
  const { restart } = useAcuityContext()

  function retake() {
    onClose()
    restart()
  }
  return (
    <BottomSheet.Modal
      visible={isVisible}
      title={t('eyecare:retakeVisionTestModal.title')}
      message={t('eyecare:retakeVisionTestModal.text')}
      closeButton="close"
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button onPress={retake}>{t('eyecare:retakeVisionTestModal.button')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
