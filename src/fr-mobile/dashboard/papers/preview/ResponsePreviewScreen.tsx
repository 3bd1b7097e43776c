import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Screen, Text } from '@/design-system'
import { ScreenShareDocumentButton } from '@/shared/common-mobile/papers/looking/ScreenShareDocumentButton'
import { Logger } from '@/foundation/logger'
import { useT, type FrScreen } from '../../../typed'
import { DocumentPreview } from './DocumentPreview'

export default function ResponsePreviewScreen({ route }: FrScreen<'ResponsePreview'>) {
  const t = useT()
  const { fileUri, documentType } = route.params ?? {}
  const { bottom } = useSafeAreaInsets()
  const title = t('app:responsePreviewScreen.title')

  useEffect(() => {
    if (fileUri && documentType) return
    Logger.warn(
      'Trying to preview a Response without a fileUri or a documentType passed in, should never happen.',
    )
  }, [fileUri, documentType])

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={title}
        leftItem={<Screen.BackButton visual="Close" />}
        rightItem={<ScreenShareDocumentButton fileUri={fileUri} mimeType={documentType} fileName={title} />}
      />
      {fileUri && documentType ? (
        <DocumentPreview fileUri={fileUri} documentType={documentType} style={{ marginBottom: bottom }} />
      ) : (
        <Text color="warning900" textAlign="center" sx={{ padding: '$px24' }}>
          {t('app:responsePreviewScreen.noImage')}
        </Text>
      )}
    </Screen.Container>
  )
}
