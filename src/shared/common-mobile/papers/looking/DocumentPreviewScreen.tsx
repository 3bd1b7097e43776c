import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen } from '@/design-system'
import type { ScreenProps } from '../../app/feature'
import { DocumentPreview } from './DocumentPreview'
import type { DocumentPreviewRoutes } from './feature'
import { ScreenShareDocumentButton } from './ScreenShareDocumentButton'
import { useT } from './typed'

export default function DocumentPreviewScreen({
  route,
}: ScreenProps<DocumentPreviewRoutes, 'DocumentPreview'>) {
  const { fileUri, documentType } = route.params
  const t = useT()
  const title = route.params.title || t('commonMobile:documentPreview.title')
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
