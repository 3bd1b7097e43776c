import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { QueryResult } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { DocumentPreview } from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/papers/looking/ScreenShareDocumentButton'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT } from '../../../typed'

export function DocumentViewer({ title, download }: { title: string; download: QueryResult<string> }) {
  const t = useT()
  const { bottom } = useSafeAreaInsets()

  if (download.data)
    return (
      <Screen.Container backgroundColor="white">
        <Screen.Nav
          alwaysShowTitle
          title={title}
          leftItem={<Screen.BackButton />}
          rightItem={
            <ScreenShareDocumentButton fileUri={download.data} mimeType="application/pdf" fileName={title} />
          }
        />
        <DocumentPreview
          fileUri={download.data}
          documentType="application/pdf"
          style={{ marginBottom: bottom }}
        />
      </Screen.Container>
    )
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
