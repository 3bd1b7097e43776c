import { Screen } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import type { ScreenProps } from '../../../app/feature'
import { DocumentPicker } from '../DocumentPicker'
import type { DocumentUploadRoutes } from './feature'

export default function DocumentUploadPickerScreen({
  navigation,
  route,
}: ScreenProps<DocumentUploadRoutes, 'DocumentUploadPicker'>) {
  const { previousPages, ...picking } = route.params
  const preview = (page: LocalFile) =>
    navigation.navigate('DocumentUploadPreview', { ...picking, pages: [...previousPages, page] })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav alwaysShowTitle title={picking.titleOverride} leftItem={<Screen.BackButton />} />
      <DocumentPicker onPictureTaken={preview} onPhotoPicked={preview} onDocumentPicked={preview} />
    </Screen.Container>
  )
}
