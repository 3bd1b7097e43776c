import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Button } from '@/design-system'
import { useT, type FrScreen } from '../../../../typed'
import { PrescriptionProblems } from '../../optics/prescription/PrescriptionProblems'
import { PrescriptionStep } from '../../optics/prescription/PrescriptionStep'
import { mayBeMistyped } from '../../optics/prescription/problems'
import { getPrescriptionValidity } from '../../optics/prescription/rules'
import { useLensCheckout } from './context'

export default function PrescriptionScreen({ navigation }: FrScreen<'ContactLensCheckoutPrescription'>) {
  const t = useT()
  const { id, birthDate } = useCurrentUser()
  const orders = useContactLensOrdersQuery()
  const profile = useInsuranceProfileQuery(id)
  const { checkout, updateCheckout } = useLensCheckout()
  const { prescriptionId, prescriptionProblems } = checkout
  const hasProblems = prescriptionProblems.length > 0
  const openChecker = () => navigation.navigate('ContactLensCheckoutPrescriptionChecker')

  return (
    <PrescriptionStep
      type="contactLenses"
      title={t('contactLens:checkout.prescription.title')}
      subtitle={t('contactLens:checkout.prescription.subtitle')}
      wearer={{ birthDate, insuranceProfileId: profile.data?.id }}
      queries={[orders, profile]}
      usedIds={orders.data?.map((order) => order.prescriptionId)}
      prescriptionId={prescriptionId}
      onChoose={(chosen) =>
        updateCheckout({ prescriptionId: chosen, prescriptionContent: undefined, prescriptionProblems: [] })
      }
      onPreview={(file) => navigation.navigate('ContactLensCheckoutPrescriptionPreview', { file })}
      footer={
        (!hasProblems || mayBeMistyped(prescriptionProblems)) && (
          <Button size="lg" variant={hasProblems ? 'secondary' : 'primary'} onPress={openChecker}>
            {t(`contactLens:checkout.prescription.${hasProblems ? 'correct' : 'continue'}`)}
          </Button>
        )
      }
    >
      <PrescriptionProblems
        problems={prescriptionProblems}
        maxAge={getPrescriptionValidity('contactLenses', birthDate)}
        context="contactLenses"
        onSkip={() => {
          updateCheckout({ confirmedId: prescriptionId })
          openChecker()
        }}
      />
    </PrescriptionStep>
  )
}
