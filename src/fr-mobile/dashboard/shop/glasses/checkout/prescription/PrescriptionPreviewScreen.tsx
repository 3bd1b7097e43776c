import type { FrScreen } from '../../../../../typed'
import { PrescriptionPreview } from '../../../optics/prescription/PrescriptionPreview'
import { useGlassesCheckout } from '../context'
import { useWearer } from '../useWearer'

export default function PrescriptionPreviewScreen({
  navigation,
  route,
}: FrScreen<'EyewearCheckoutPrescriptionPreview'>) {
  const { updateCheckout } = useGlassesCheckout()
  const { wearer } = useWearer()
  const { file } = route.params

  function use(prescriptionId: number) {
    updateCheckout({ prescriptionId, prescriptionContent: undefined, prescriptionProblems: [] })
    navigation.popTo('EyewearCheckoutPrescription')
  }
  return <PrescriptionPreview file={file} wearerProfileId={wearer?.insuranceProfileId} onSent={use} />
}
