import { useDownloadUserIPIDDocument } from '@/api-sdk/es/papers'
import { useT, type EsScreen } from '../../../typed'
import { DocumentViewer } from './DocumentViewer'

export default function IPIDScreen({ route }: EsScreen<'UserIPIDDocumentScreen'>) {
  const t = useT()
  const download = useDownloadUserIPIDDocument(route.params.enrollmentId)
  return <DocumentViewer title={t('app:personalInsuranceDocuments.IPID')} download={download} />
}
