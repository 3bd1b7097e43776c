import { Button } from '@/design-system'
import { useToday } from '@/foundation/today'
import { mayNeedProgressives } from '../../../../../shopping/glasses/wearers'
import { useT, type FrScreen } from '../../../../../typed'
import { PrescriptionProblems } from '../../../optics/prescription/PrescriptionProblems'
import { PrescriptionStep } from '../../../optics/prescription/PrescriptionStep'
import { mayBeMistyped } from '../../../optics/prescription/problems'
import { getPrescriptionValidity } from '../../../optics/prescription/rules'
import { CheckoutValues } from '../CheckoutValues'
import { useGlassesCheckout } from '../context'
import { useWearer } from '../useWearer'
import { CheckButton } from './CheckButton'

/** The opticians read the paper themselves. Only what they find wrong with it is asked of the member. */
export default function PrescriptionScreen({ navigation }: FrScreen<'EyewearCheckoutPrescription'>) {
  const t = useT()
  const { checkout, updateCheckout } = useGlassesCheckout()
  const { beneficiary, prescriptionId, prescriptionProblems } = checkout
  const { query, wearer, isSelf } = useWearer()
  const isSimple = !mayNeedProgressives(wearer?.birthDate, useToday())
  const openChecker = () => navigation.navigate('EyewearCheckoutPrescriptionChecker')

  return (
    <PrescriptionStep
      type="glasses"
      title={
        isSelf
          ? t('eyewear:checkout.prescription.title')
          : t('eyewear:checkout.prescription.titleForBeneficiary', { name: beneficiary?.firstName })
      }
      subtitle={t(`eyewear:checkout.prescription.${isSimple ? 'subtitle' : 'noProgressives'}`)}
      header={<CheckoutValues />}
      wearer={wearer}
      queries={[query]}
      prescriptionId={prescriptionId}
      onChoose={(chosen) =>
        updateCheckout({ prescriptionId: chosen, prescriptionContent: undefined, prescriptionProblems: [] })
      }
      onPreview={(file) => navigation.navigate('EyewearCheckoutPrescriptionPreview', { file })}
      footer={
        prescriptionProblems.length === 0 ? (
          <CheckButton key={prescriptionId} />
        ) : (
          mayBeMistyped(prescriptionProblems) && (
            <Button size="lg" variant="secondary" onPress={openChecker}>
              {t('eyewear:checkout.prescription.correct')}
            </Button>
          )
        )
      }
    >
      <PrescriptionProblems
        problems={prescriptionProblems}
        maxAge={getPrescriptionValidity('glasses', wearer?.birthDate ?? null)}
        context="eyewear"
        onSkip={() => {
          updateCheckout({ confirmedId: prescriptionId })
          openChecker()
        }}
      />
    </PrescriptionStep>
  )
}
