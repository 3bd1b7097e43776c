import { Screen } from '@/design-system'
import type { ScreenProps } from '../app/feature'
import { DocumentPicker } from '../document-picker/DocumentPicker'
import { DocumentTypes, type PickedDocument } from '../document-picker/pickedFile'
import type { DocumentUploadRoutes } from './feature'
import { toLocalFile } from './localFile'

export default function DocumentUploadPickerScreen({
  navigation,
  route,
}: ScreenProps<DocumentUploadRoutes, 'DocumentUploadPicker'>) {
  const { previousPages, ...picking } = route.params
  const preview = (page: PickedDocument) =>
    navigation.navigate('DocumentUploadPreview', { ...picking, pages: [...previousPages, toLocalFile(page)] })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav alwaysShowTitle title={picking.titleOverride} leftItem={<Screen.BackButton />} />
      <DocumentPicker
        acceptedDocumentTypes={
          picking.imagesOnly || previousPages.length ? [DocumentTypes.images] : undefined
        }
        onPictureTaken={preview}
        onPhotoPicked={preview}
        onDocumentPicked={preview}
      />
    </Screen.Container>
  )
}
