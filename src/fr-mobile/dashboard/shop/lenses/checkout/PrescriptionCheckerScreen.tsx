/*
 * Has the prescription checked for the signed-in member, then picks the next step by the problems
 * found. The choice itself is made by `afterCheck`; this screen just turns it into a move.
 */
import type { PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import type { FrScreen } from '../../../../typed'
import { PrescriptionChecker } from '../../optics/prescription/PrescriptionChecker'
import { useLensCheckout } from './context'
import { afterCheck } from './steps'

export default function PrescriptionCheckerScreen({
  navigation,
}: FrScreen<'ContactLensCheckoutPrescriptionChecker'>) {
  const { id } = useCurrentUser()
  const flow = useLensCheckout()

  function leadOn(problems: PrescriptionProblem[]) {
    const next = afterCheck(problems)
    // Going back to the prescription step takes this page off the stack, so the check starts
    // afresh the next time it is opened.
    if (next === 'ContactLensCheckoutPrescription') navigation.popTo(next)
    // The way back from the address skips what is checked.
    else navigation.replace(next)
  }
  return (
    <PrescriptionChecker
      beneficiaryUserId={id}
      flow={flow}
      hasCurve
      buttonName="contact_lens_check_prescription_content"
      onChecked={leadOn}
    />
  )
}
