import { useMemberPrevoyanceDocumentMobilePreviewQuery } from '@/api-sdk/fr/prevoyance/documents'
import { Screen } from '@/design-system'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { ErrorScreen } from '../claims/error-screen/ErrorScreen'
import type { FrScreen } from '../../typed'
import { PrevoyanceDocumentPreview } from './PrevoyanceDocumentPreview'
import { usePrevoyanceDocumentMetadata } from './usePrevoyanceDocumentMetadata'

export default function PrevoyanceDocumentDetailsScreen({ route }: FrScreen<'PrevoyanceDocumentDetails'>) {
  const { prevoyanceDocument } = route.params
  const { title, subtitle } = usePrevoyanceDocumentMetadata(prevoyanceDocument)
  const { data: file, error, refetch } = useMemberPrevoyanceDocumentMobilePreviewQuery(prevoyanceDocument.id)
  if (!file && error) return <ErrorScreen error={error} onPress={refetch} />

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Screen.Title title={title} subtitle={subtitle} />
        {file ? <PrevoyanceDocumentPreview fileUri={file.url} mimeType={file.mimeType} /> : <LoadingScreen />}
      </Screen.ScrollView>
    </Screen.Container>
  )
}
