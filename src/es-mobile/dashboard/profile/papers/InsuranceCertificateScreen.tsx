import { useDownloadUserInsuranceCertificate } from '@/api-sdk/es/papers'
import { useT, type EsScreen } from '../../../typed'
import { DocumentViewer } from './DocumentViewer'

export default function InsuranceCertificateScreen({
  route,
}: EsScreen<'UserInsuranceCertificateDocumentScreen'>) {
  const t = useT()
  const download = useDownloadUserInsuranceCertificate(route.params.enrollmentId)
  return (
    <DocumentViewer title={t('app:personalInsuranceDocuments.insuranceCertificate')} download={download} />
  )
}
