import { useCheckPrescriptionContentMutation } from '@/api-sdk/fr/eyewear'
import { Alert, Button } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { getErrorMessage } from '../../../../../identity/apiErrors'
import { useT, type FrScreen } from '../../../../../typed'
import { PrescriptionProblems } from '../../../optics/prescription/PrescriptionProblems'
import { PrescriptionStep } from '../../../optics/prescription/PrescriptionStep'
import { mayBeMistyped } from '../../../optics/prescription/problems'
import { getPrescriptionValidity } from '../../../optics/prescription/rules'
import { EyewearValuePropositions } from '../../EyewearValuePropositions'
import { useGlassesCheckout } from '../context'
import { afterCheck } from '../steps'
import { useWearer } from '../useWearer'

/** The opticians read the paper themselves. Only what they find wrong with it is asked of the member. */
export default function PrescriptionScreen({ navigation }: FrScreen<'EyewearCheckoutPrescription'>) {
  const t = useT()
  const { checkout, updateCheckout } = useGlassesCheckout()
  const { frame, prescriptionId, prescriptionContent, prescriptionProblems } = checkout
  const { query, wearer, wearerId } = useWearer()
  const { mutateAsync: check } = useCheckPrescriptionContentMutation({ gcTime: 0 })
  const { guard, isSending, failure } = useSendGuard()
  const chosenId = useLatest(prescriptionId)
  const hasProblems = prescriptionProblems.length > 0
  const openChecker = () => navigation.navigate('EyewearCheckoutPrescriptionChecker')

  async function goOn() {
    const problems = await check({
      beneficiaryUserId: wearerId,
      prescriptionId,
      prescriptionContent: { ...prescriptionContent, prescriptionId },
    })
    // The member may have replaced the paper meanwhile, or gone back to another wearer.
    if (chosenId.current !== prescriptionId || !navigation.isFocused()) return
    updateCheckout({ prescriptionProblems: problems })
    if (!problems.length) navigation.navigate(afterCheck(frame, problems))
  }

  return (
    <PrescriptionStep
      type="glasses"
      title={t('eyewear:checkout.prescription.title')}
      subtitle={t('eyewear:checkout.prescription.subtitle')}
      header={<EyewearValuePropositions />}
      wearer={wearer}
      queries={[query]}
      prescriptionId={prescriptionId}
      onChoose={(chosen) =>
        updateCheckout({ prescriptionId: chosen, prescriptionContent: undefined, prescriptionProblems: [] })
      }
      onPreview={(file) => navigation.navigate('EyewearCheckoutPrescriptionPreview', { file })}
      footer={
        <>
          {failure ? <Alert variant="negative" description={getErrorMessage(failure, t)} /> : null}
          {!hasProblems && (
            <Button size="lg" progress={isSending} onPress={() => guard(goOn)}>
              {t('eyewear:checkout.prescription.continue')}
            </Button>
          )}
          {prescriptionProblems.some(mayBeMistyped) && (
            <Button size="lg" variant="secondary" onPress={openChecker}>
              {t('eyewear:checkout.prescription.correct')}
            </Button>
          )}
        </>
      }
    >
      <PrescriptionProblems
        problems={prescriptionProblems}
        maxAge={getPrescriptionValidity('glasses', wearer?.birthDate ?? null)}
        context="eyewear"
        onSkip={openChecker}
      />
    </PrescriptionStep>
  )
}
