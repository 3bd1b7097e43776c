/*
 * Tells the member that they weren't understood and offers one button to try again. It keeps no
 * state: the parent decides when it shows, and has to hide it in response to `onRetry`.
 */
import { BottomSheet, Button } from '@/design-system'
import { useT } from '../../../../typed'

/** For whoever comes back to the phone because it didn't understand them. */
export function AcuityManualDistanceTimeoutModal(props: { isVisible: boolean; onRetry(): void }) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={props.isVisible}
      title={t('eyecare:setupDistanceManual.timeoutModal.title')}
      message={t('eyecare:setupDistanceManual.timeoutModal.text')}
    >
      <BottomSheet.Actions>
        <Button onPress={props.onRetry}>{t('eyecare:setupDistanceManual.timeoutModal.button')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
