import { Screen } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { DocumentPicker } from '@/shared/common-mobile/papers/choosing/DocumentPicker'
import { withFileName } from '@/shared/common-mobile/papers/choosing/withFileName'
import { useT, type EsScreen } from '../../../typed'
import { kindAt, type CaptureRoute } from './kinds'

export default function AuthorizationCaptureScreen({ navigation, route }: EsScreen<CaptureRoute>) {
  const { name, label, preview } = kindAt(route.name)
  const t = useT()
  const pages = route.params?.pages ?? []
  const add = (page: LocalFile) =>
    navigation.push(preview, { pages: [...pages, withFileName(page, t(label))] })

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
