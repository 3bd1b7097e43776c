import { BottomSheet, Button } from '@/design-system'
import { useSendGuard, DONE } from '@/foundation/useSendGuard'
import { useT } from '../../../../typed'
import { useScreening } from '../context'
import { useGoOn } from '../useGoOn'

/** Asks once whether the member wants to go on without a professional. */
export default function SkipProfessionalScreen() {
  const t = useT()
  const { selectProfessional } = useScreening()
  const goOn = useGoOn()
  const { guard } = useSendGuard()

  function skip() {
    selectProfessional(undefined)
    goOn()
    return DONE
  }

  return (
    <BottomSheet.View
      closeButton="close"
      title={t('app:lifestyleScreeningHealthProfessionalDismissModal.title')}
      message={t('app:lifestyleScreeningHealthProfessionalDismissModal.message')}
    >
      <BottomSheet.Actions>
        <Button onPress={() => guard(skip)}>
          {t('app:lifestyleScreeningHealthProfessionalDismissModal.cta')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
