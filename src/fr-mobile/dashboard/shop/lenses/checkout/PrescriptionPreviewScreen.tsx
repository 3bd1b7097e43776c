import type { FrScreen } from '../../../../typed'
import { PrescriptionPreview } from '../../optics/prescription/PrescriptionPreview'
import { useLensCheckout } from './context'

export default function PrescriptionPreviewScreen({
  navigation,
  route,
}: FrScreen<'ContactLensCheckoutPrescriptionPreview'>) {
  const { updateCheckout } = useLensCheckout()
  const { file } = route.params

  function use(prescriptionId: number) {
    updateCheckout({ prescriptionId, prescriptionContent: undefined, prescriptionProblems: [] })
    navigation.popTo('ContactLensCheckoutPrescription')
  }
  return <PrescriptionPreview file={file} onSent={use} />
}
