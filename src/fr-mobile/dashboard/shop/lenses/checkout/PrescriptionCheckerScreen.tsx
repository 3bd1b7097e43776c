import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { useIsMounted } from '@/foundation/hooks'
import type { FrScreen } from '../../../../typed'
import { PrescriptionChecker } from '../../optics/prescription/PrescriptionChecker'
import { problemsLeft } from '../../optics/prescription/problems'
import { useLensCheckout } from './context'
import { afterCheck } from './steps'

export default function PrescriptionCheckerScreen({
  navigation,
}: FrScreen<'ContactLensCheckoutPrescriptionChecker'>) {
  const { id } = useCurrentUser()
  const { checkout, updateCheckout } = useLensCheckout()
  const isMounted = useIsMounted()

  function leadOn(found: PrescriptionProblem[]) {
    // Whoever went back meanwhile may have chosen another paper.
    if (!isMounted.current) return
    const prescriptionProblems = problemsLeft(found, checkout)
    updateCheckout({ prescriptionProblems })
    const next = afterCheck(prescriptionProblems)
    if (next === 'ContactLensCheckoutPrescription') navigation.popTo(next)
    // The way back from the address skips what is checked.
    else navigation.replace(next)
  }
  return (
    <PrescriptionChecker
      beneficiaryUserId={id}
      prescriptionId={checkout.prescriptionId}
      prescriptionContent={checkout.prescriptionContent}
      hasCurve
      buttonName="contact_lens_check_prescription_content"
      onChecked={leadOn}
      onLeave={(prescriptionContent) => updateCheckout({ prescriptionContent })}
    />
  )
}
