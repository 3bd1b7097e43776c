import { useT } from '../../../typed'
import { TelemedicineLivi } from './TelemedicineLivi'

export default function PrescriptionScreen() {
  const t = useT()
  return <TelemedicineLivi visual="💊" title={t('app:triageMedicalConversationPrescription.header')} />
}
