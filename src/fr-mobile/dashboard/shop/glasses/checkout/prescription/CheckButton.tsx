import { useCheckPrescriptionContentMutation } from '@/api-sdk/fr/eyewear'
import { Button } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { getErrorMessage } from '../../../../../identity/apiErrors'
import { useFrNavigation, useT } from '../../../../../typed'
import { problemsLeft } from '../../../optics/prescription/problems'
import { useGlassesCheckout } from '../context'
import { afterCheck } from '../steps'
import { useWearer } from '../useWearer'

/** Leads on once the opticians have read the paper. Draw one for each paper: what is said of one isn’t true of the next. */
export function CheckButton() {
  const t = useT()
  const navigation = useFrNavigation()
  const { checkout, updateCheckout } = useGlassesCheckout()
  const { frame, prescriptionId, prescriptionContent } = checkout
  const { wearerId } = useWearer()
  const { mutateAsync: check } = useCheckPrescriptionContentMutation({ gcTime: 0 })
  const { guard, isSending, failure } = useSendGuard()
  const isMounted = useIsMounted()

  async function goOn() {
    const found = await check({
      beneficiaryUserId: wearerId,
      prescriptionId,
      prescriptionContent: { ...prescriptionContent, prescriptionId },
    })
    // The member may have replaced the paper meanwhile, or left.
    if (!isMounted.current || !navigation.isFocused()) return
    const problems = problemsLeft(found, checkout)
    updateCheckout({ prescriptionProblems: problems })
    if (!problems.length) navigation.navigate(afterCheck(frame, problems))
  }
  return (
    <>
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
      <Button size="lg" progress={isSending} onPress={() => guard(goOn)}>
        {t('eyewear:checkout.prescription.continue')}
      </Button>
    </>
  )
}
