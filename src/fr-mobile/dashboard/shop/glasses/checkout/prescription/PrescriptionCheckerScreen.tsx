import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import type { FrScreen } from '../../../../../typed'
import { PrescriptionChecker } from '../../../optics/prescription/PrescriptionChecker'
import { useTracked } from '../../../useTracked'
import { CheckoutValues } from '../CheckoutValues'
import { useGlassesCheckout } from '../context'
import { afterCheck, afterPrescription } from '../steps'
import { useWearer } from '../useWearer'

export default function PrescriptionCheckerScreen({
  navigation,
}: FrScreen<'EyewearCheckoutPrescriptionChecker'>) {
  const flow = useGlassesCheckout()
  const { frame } = flow.checkout
  const tracked = useTracked()
  const { wearerId } = useWearer()

  function leadOn(problems: PrescriptionProblem[]) {
    const next = afterCheck(frame, problems)
    if (next === 'EyewearCheckoutPrescription') navigation.popTo(next)
    // The way back from the next step skips what is checked.
    else navigation.replace(next)
  }
  return (
    <PrescriptionChecker
      beneficiaryUserId={wearerId}
      flow={flow}
      header={<CheckoutValues />}
      buttonName="eyewear_check_prescription_content"
      onChecked={leadOn}
      onSkip={tracked('eyewear_skip_prescription_content_check', () =>
        navigation.replace(afterPrescription(frame)),
      )}
    />
  )
}
