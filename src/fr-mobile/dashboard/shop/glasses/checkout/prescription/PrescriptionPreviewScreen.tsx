import type { FrScreen } from '../../../../../typed'
import { PrescriptionPreview } from '../../../optics/prescription/PrescriptionPreview'
import { useGlassesCheckout } from '../context'

export default function PrescriptionPreviewScreen({
  navigation,
  route,
}: FrScreen<'EyewearCheckoutPrescriptionPreview'>) {
  const { updateCheckout } = useGlassesCheckout()
  const { file } = route.params

  function use(prescriptionId: number) {
    updateCheckout({ prescriptionId, prescriptionContent: undefined, prescriptionProblems: [] })
    navigation.popTo('EyewearCheckoutPrescription')
  }
  return (
    <PrescriptionPreview
      key={file.fileUri}
      file={file}
      onSent={use}
      onChooseAnother={(another) =>
        navigation.navigate('EyewearCheckoutPrescriptionPreview', { file: another })
      }
    />
  )
}
