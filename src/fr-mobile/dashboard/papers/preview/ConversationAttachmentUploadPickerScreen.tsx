import { Screen } from '@/design-system'
import { DocumentPicker } from '@/shared/common-mobile/document-picker/DocumentPicker'
import type { PickedDocument } from '@/shared/common-mobile/document-picker/pickedFile'
import { useT, type FrScreen } from '../../../typed'

export default function ConversationAttachmentUploadPickerScreen({
  navigation,
  route,
}: FrScreen<'ConversationAttachmentUploadPicker'>) {
  const t = useT()
  const preview = ({ imageUrl, mimeType, fileName }: PickedDocument) =>
    navigation.navigate('ConversationAttachmentUploadPreview', {
      uri: imageUrl,
      type: mimeType,
      name: fileName,
      onConfirm: () => route.params.onSelectedFile(imageUrl, mimeType, fileName),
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
        onPhotoPicked={({ imageUrl, mimeType }) => preview({ imageUrl, mimeType })}
        onDocumentPicked={preview}
      />
    </Screen.Container>
  )
}
