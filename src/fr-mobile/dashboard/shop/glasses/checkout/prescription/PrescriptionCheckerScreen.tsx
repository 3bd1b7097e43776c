import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import { useIsMounted } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { FrScreen } from '../../../../../typed'
import { PrescriptionChecker } from '../../../optics/prescription/PrescriptionChecker'
import { problemsLeft } from '../../../optics/prescription/problems'
import { CheckoutValues } from '../CheckoutValues'
import { useGlassesCheckout } from '../context'
import { afterCheck, afterPrescription } from '../steps'
import { useWearer } from '../useWearer'

export default function PrescriptionCheckerScreen({
  navigation,
}: FrScreen<'EyewearCheckoutPrescriptionChecker'>) {
  const { checkout, updateCheckout } = useGlassesCheckout()
  const { trackEvent } = useTracking()
  const { wearerId } = useWearer()
  const isMounted = useIsMounted()

  function leadOn(found: PrescriptionProblem[]) {
    // Whoever went back meanwhile may have chosen another paper.
    if (!isMounted.current) return
    const prescriptionProblems = problemsLeft(found, checkout)
    updateCheckout({ prescriptionProblems })
    const next = afterCheck(checkout.frame, prescriptionProblems)
    if (next === 'EyewearCheckoutPrescription') navigation.popTo(next)
    // The way back from the next step skips what is checked.
    else navigation.replace(next)
  }

  function skip() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'eyewear_skip_prescription_content_check' },
    })
    navigation.replace(afterPrescription(checkout.frame))
  }
  return (
    <PrescriptionChecker
      beneficiaryUserId={wearerId}
      prescriptionId={checkout.prescriptionId}
      prescriptionContent={checkout.prescriptionContent}
      header={<CheckoutValues />}
      buttonName="eyewear_check_prescription_content"
      onChecked={leadOn}
      onLeave={(prescriptionContent) => updateCheckout({ prescriptionContent })}
      onSkip={skip}
    />
  )
}
