import { Screen } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { DocumentPicker } from '@/shared/common-mobile/papers/choosing/DocumentPicker'
import { withFileName } from '@/shared/common-mobile/papers/choosing/withFileName'
import { useT, type EsScreen } from '../../../typed'
import { useAuthorization } from '../useAuthorization'
import { kindAt, type CaptureRoute } from './kinds'

export default function AuthorizationCaptureScreen({ navigation, route }: EsScreen<CaptureRoute>) {
  const { name, list, preview } = kindAt(route.name)
  const t = useT()
  const { request, update } = useAuthorization()

  function add(page: LocalFile) {
    update({ [list]: [...request[list], withFileName(page, name)] })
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
