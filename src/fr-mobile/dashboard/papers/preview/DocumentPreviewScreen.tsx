import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/design-system'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/document-preview/ScreenShareDocumentButton'
import type { FrScreen } from '../../../typed'
import { DocumentPreview } from './DocumentPreview'

export default function DocumentPreviewScreen({ route }: FrScreen<'DocumentPreview'>) {
  const { fileUri, documentType } = route.params
  const title = route.params.title || 'Document'
  const { bottom } = useSafeAreaInsets()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={title}
        leftItem={<Screen.BackButton />}
        rightItem={<ScreenShareDocumentButton fileUri={fileUri} mimeType={documentType} fileName={title} />}
      />
      <DocumentPreview fileUri={fileUri} documentType={documentType} style={{ marginBottom: bottom }} />
    </Screen.Container>
  )
}
