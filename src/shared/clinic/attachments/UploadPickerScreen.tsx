import { Screen } from '@/design-system'
import { DocumentPicker } from '@/shared/common-mobile/document-picker/DocumentPicker'
import type { PickedDocument } from '@/shared/common-mobile/document-picker/pickedFile'
import { useT, type ClinicScreen } from '../typed'

export default function MedicalConversationAttachmentUploadPicker({
  navigation,
  route,
}: ClinicScreen<'MedicalConversationAttachmentUploadPicker'>) {
  const t = useT()
  const preview = ({ imageUrl, fileName, mimeType }: PickedDocument) =>
    navigation.navigate('MedicalConversationAttachmentUploadPreview', {
      ...route.params,
      fileUrl: imageUrl,
      fileName,
      mimeType,
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('medicalChat:documentUpload.title')}
        leftItem={<Screen.BackButton />}
      />
      <DocumentPicker
        cameraFrontEnabled
        enableCropping
        onPictureTaken={preview}
        onPhotoPicked={preview}
        onDocumentPicked={preview}
      />
    </Screen.Container>
  )
}
