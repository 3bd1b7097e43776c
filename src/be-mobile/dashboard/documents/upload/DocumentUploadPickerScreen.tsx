import { Screen } from '@/design-system'
import { DocumentPicker } from '@/shared/common-mobile/document-picker/DocumentPicker'
import { DocumentTypes, type PickedDocument } from '@/shared/common-mobile/document-picker/pickedFile'
import { parseMimeType } from '@/foundation/files'
import type { BeScreen } from '../../../typed'

export default function DocumentUploadPickerScreen({ navigation, route }: BeScreen<'DocumentUploadPicker'>) {
  const { titleOverride, previousPages } = route.params

  function preview({ imageUrl, fileName, mimeType }: PickedDocument) {
    const page = {
      documentUri: imageUrl,
      fileName,
      mimeType: mimeType ?? parseMimeType(imageUrl) ?? undefined,
    }
    navigation.navigate('DocumentUploadPreview', { titleOverride, pages: [...previousPages, page] })
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav alwaysShowTitle title={titleOverride} leftItem={<Screen.BackButton />} />
      <DocumentPicker
        acceptedDocumentTypes={previousPages.length ? [DocumentTypes.images] : undefined}
        onPictureTaken={preview}
        onPhotoPicked={preview}
        onDocumentPicked={preview}
      />
    </Screen.Container>
  )
}
