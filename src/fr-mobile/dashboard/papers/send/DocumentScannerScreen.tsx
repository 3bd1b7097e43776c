import { useState } from 'react'
import { Screen } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { Camera } from '@/shared/common-mobile/papers/choosing/Camera'
import { NotAuthorized } from '@/shared/common-mobile/papers/choosing/NotAuthorized'
import { PageEditor } from '@/shared/common-mobile/papers/choosing/PageEditor'
import { useCameraPermission } from '@/shared/common-mobile/papers/choosing/useCameraPermission'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../typed'
import { Sources } from './sources'

export default function DocumentScannerScreen({ route }: FrScreen<'DocumentScannerModal'>) {
  const { cameraFrontEnabled, documentScanEnabled, documentCounts = 0, callbacks } = route.params
  const t = useT()
  const permission = useCameraPermission()
  const close = useCloseScreen()
  const [picture, setPicture] = useState<LocalFile>()

  // Closing first: the callback often navigates.
  const handOn = (file: LocalFile, source: Sources) =>
    close() && callbacksOf(callbacks)?.onDocumentPicked(file, source)

  function content() {
    // A browser's question can stay unanswered, so the way back is there from the start.
    if (!permission) return null
    if (permission === 'denied')
      return (
        <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <NotAuthorized message={t('app:documentScan.unauthorizedMessage')} />
        </Screen.ScrollView>
      )
    if (picture)
      return (
        <PageEditor
          fileUri={picture.fileUri}
          onDone={(fileUri) => handOn({ fileUri }, Sources.Scan)}
          onCancel={() => setPicture(undefined)}
        />
      )
    return (
      <Camera
        bottomSafeAreaEnabled
        frontCameraEnabled={cameraFrontEnabled}
        onPictureTaken={documentScanEnabled ? setPicture : (taken) => handOn(taken, Sources.Camera)}
      />
    )
  }

  function title() {
    if (picture) return t('commonMobile:documentPicker.editor.picture')
    return documentCounts > 0
      ? t('app:documentScan.addPage', { documentCounts: documentCounts + 1 })
      : t('app:documentScan.addFile')
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav alwaysShowTitle title={title()} leftItem={<Screen.BackButton />} />
      {content()}
    </Screen.Container>
  )
}
