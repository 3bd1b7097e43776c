import { Screen } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { DocumentPicker } from '@/shared/common-mobile/papers/choosing/DocumentPicker'
import { useT, type FrScreen } from '../../../typed'

export default function ConversationAttachmentUploadPickerScreen({
  navigation,
  route,
}: FrScreen<'ConversationAttachmentUploadPicker'>) {
  const t = useT()
  const preview = ({ fileUri, mimeType, fileName }: LocalFile) =>
    navigation.navigate('ConversationAttachmentUploadPreview', {
      ...route.params,
      uri: fileUri,
      type: mimeType,
      name: fileName,
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:conversationAttachment.documentUpload.title')}
        leftItem={<Screen.BackButton />}
      />
      <DocumentPicker
        onPictureTaken={preview}
        onPhotoPicked={({ fileUri, mimeType }) => preview({ fileUri, mimeType })}
        onDocumentPicked={preview}
      />
    </Screen.Container>
  )
}
