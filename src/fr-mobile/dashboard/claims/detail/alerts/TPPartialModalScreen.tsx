/*
 * Asks the member to confirm a payment, and hands the answer back to the screen that opened it
 * through the callbacks in the route params.
 */
import { BottomSheet, Button } from '@/design-system'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../../typed'

export default function TPPartialModalScreen({ route }: FrScreen<'TPPartialModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const callbacks = callbacksOf(route.params.callbacks)
  // The answer is given only if close reports success, and after it. Without callbacks, the
  // optional calls leave a button that simply closes.
  const answerWith = (answer: (() => void) | undefined) => () => {
    if (close()) answer?.()
  }
  return (
    <BottomSheet.View
      title={t('app:tpPartialModal.title')}
      message={t.rich('app:tpPartialModal.body.paragraph.first')}
      closeButton="close"
    >
      <BottomSheet.Actions>
        <Button onPress={answerWith(callbacks?.onConfirm)}>{t('app:tpPartialModal.cta.ok')}</Button>
        <Button variant="secondary" onPress={answerWith(callbacks?.onCancel)}>
          {t('app:tpPartialModal.cta.cancel')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
