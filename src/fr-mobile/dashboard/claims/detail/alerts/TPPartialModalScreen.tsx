import { BottomSheet, Button } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../../typed'

export default function TPPartialModalScreen({ route }: FrScreen<'TPPartialModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const answerWith = (answer: () => void) => () => {
    if (close()) answer()
  }
  return (
    <BottomSheet.View
      title={t('app:tpPartialModal.title')}
      message={t.rich('app:tpPartialModal.body.paragraph.first')}
      closeButton="close"
    >
      <BottomSheet.Actions>
        <Button onPress={answerWith(route.params.onConfirm)}>{t('app:tpPartialModal.cta.ok')}</Button>
        <Button variant="secondary" onPress={answerWith(route.params.onCancel)}>
          {t('app:tpPartialModal.cta.cancel')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
