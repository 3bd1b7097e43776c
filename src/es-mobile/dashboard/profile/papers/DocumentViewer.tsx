import type { QueryResult } from '@/api-sdk/core'
import { DocumentPage } from '@/shared/common-mobile/papers/looking/DocumentPage'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT } from '../../../typed'

export function DocumentViewer({ title, download }: { title: string; download: QueryResult<string> }) {
  const t = useT()
  if (download.data)
    return <DocumentPage fileUri={download.data} documentType="application/pdf" title={title} />
  if (!download.error) return <LoadingScreenContainer title={title} />
  return (
    <EsErrorScreen
      title={t('app:personalInsuranceDocuments.errorDownloadingTitle')}
      message={t('app:personalInsuranceDocuments.errorDownloadingSubtitle')}
      buttonLabel={t('app:personalInsuranceDocuments.errorDownloadingRetry')}
      showLogoutButton={false}
      onPress={download.refetch}
    />
  )
}
