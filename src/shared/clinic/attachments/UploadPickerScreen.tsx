import { Screen } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { DocumentPicker } from '@/shared/common-mobile/papers/choosing/DocumentPicker'
import { useT, type ClinicScreen } from '../typed'

export default function MedicalConversationAttachmentUploadPicker({
  navigation,
  route,
}: ClinicScreen<'MedicalConversationAttachmentUploadPicker'>) {
  const t = useT()
  const preview = (file: LocalFile) =>
    navigation.navigate('MedicalConversationAttachmentUploadPreview', { ...route.params, ...file })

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
