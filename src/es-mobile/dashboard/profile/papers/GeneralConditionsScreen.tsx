import { useDownloadUserGeneralConditionsDocument } from '@/api-sdk/es/papers'
import { useT } from '../../../typed'
import { DocumentViewer } from './DocumentViewer'

export default function GeneralConditionsScreen() {
  const t = useT()
  const download = useDownloadUserGeneralConditionsDocument()
  return <DocumentViewer title={t('app:personalInsuranceDocuments.generalConditions')} download={download} />
}
