import { Screen } from '@/design-system'
import { DocumentPicker } from '@/shared/common-mobile/document-picker/DocumentPicker'
import type { PickedDocument } from '@/shared/common-mobile/document-picker/pickedFile'
import { toLocalFile, withFileName } from '@/shared/common-mobile/document-upload/localFile'
import { useT, type EsScreen } from '../../../typed'
import { useAuthorization } from '../useAuthorization'
import { kindAt, type CaptureRoute } from './kinds'

export default function AuthorizationCaptureScreen({ navigation, route }: EsScreen<CaptureRoute>) {
  const { name, list, preview } = kindAt(route.name)
  const t = useT()
  const { request, update } = useAuthorization()

  function add(page: PickedDocument) {
    update({ [list]: [...request[list], withFileName(toLocalFile(page), name)] })
    navigation.navigate(preview)
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t(`app:authorization.${name}.title`)}
        leftItem={<Screen.BackButton />}
      />
      <DocumentPicker onPictureTaken={add} onPhotoPicked={add} onDocumentPicked={add} />
    </Screen.Container>
  )
}
