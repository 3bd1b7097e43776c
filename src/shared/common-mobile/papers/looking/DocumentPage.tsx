import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/design-system'
import { DocumentPreview } from './DocumentPreview'
import type { DocumentPreviewRoutes } from './feature'
import { ScreenShareDocumentButton } from './ScreenShareDocumentButton'

type Props = Pick<DocumentPreviewRoutes['DocumentPreview'], 'fileUri' | 'documentType'> & { title: string }

/** A whole page for one document, which can be handed to another app. */
export function DocumentPage({ fileUri, documentType, title }: Props) {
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
