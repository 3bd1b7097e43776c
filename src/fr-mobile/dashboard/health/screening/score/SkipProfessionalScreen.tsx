/*
 * Shows a sheet whose one action records that no professional is chosen and then leads on. Its
 * close button doesn't touch the choice here.
 */
import { BottomSheet, Button } from '@/design-system'
import { useT } from '../../../../typed'
import { useScreening } from '../context'
import { useGoOn } from '../useGoOn'

/** Asks once whether the member wants to go on without a professional. */
export default function SkipProfessionalScreen() {
  const t = useT()
  const { selectProfessional } = useScreening()
  const goOn = useGoOn()

  function skip() {
    // Passes undefined rather than just going on, so the context is told even after an earlier
    // choice.
    selectProfessional(undefined)
    goOn()
  }

  return (
    <BottomSheet.View
      closeButton="close"
      title={t('app:lifestyleScreeningHealthProfessionalDismissModal.title')}
      message={t('app:lifestyleScreeningHealthProfessionalDismissModal.message')}
    >
      <BottomSheet.Actions>
        <Button onPress={skip}>{t('app:lifestyleScreeningHealthProfessionalDismissModal.cta')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
