import { useState } from 'react'
import { Screen, TabList } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { MAX_FILE_MEGABYTES } from '../sending/checkFile'
import { Camera } from './Camera'
import { HowTo } from './HowTo'
import { NotAuthorized } from './NotAuthorized'
import { PageEditor } from './PageEditor'
import type { DocumentTypes } from './accepting'
import { useT } from './typed'
import { useCameraPermission } from './useCameraPermission'
import { usePickers } from './usePickers'

const SOURCES = ['photo', 'camera', 'document'] as const

type OnPicked = (file: LocalFile) => void

interface DocumentPickerProps {
  onPhotoPicked: OnPicked
  onPictureTaken: OnPicked
  onDocumentPicked: OnPicked
  /** Pictures and PDF, unless given. */
  acceptedDocumentTypes?: readonly DocumentTypes[]
  cameraFrontEnabled?: boolean
  enableCropping?: boolean
}

/** Three tabs: a photo, the camera, a file. Fills its parent, down to the foot of the screen. */
export function DocumentPicker(props: DocumentPickerProps) {
  const { onPhotoPicked, onPictureTaken, onDocumentPicked, enableCropping, cameraFrontEnabled } = props
  const t = useT()
  const { isBusy, pickPhoto, pickDocument } = usePickers(props.acceptedDocumentTypes)
  const [source, setSource] = useState<(typeof SOURCES)[number]>('photo')
  const [toCrop, setToCrop] = useState<LocalFile>()

  const handOn = source === 'photo' ? onPhotoPicked : onPictureTaken
  const onPicture = enableCropping ? setToCrop : handOn

  if (toCrop)
    return (
      <PageEditor
        fileUri={toCrop.fileUri}
        onCancel={() => setToCrop(undefined)}
        onDone={(fileUri) => {
          setToCrop(undefined)
          handOn({ ...toCrop, fileUri })
        }}
      />
    )

  return (
    <Screen.ScrollView edges={[]} contentContainerStyle={{ flexGrow: 1 }}>
      <TabList
        aria-label={t('commonMobile:documentPicker.sources')}
        items={SOURCES.map((name) => ({ name, title: t(`commonMobile:documentPicker.${name}.tab`) }))}
        selectedIndex={SOURCES.indexOf(source)}
        disabled={isBusy}
        onPress={(_, { name }) => setSource(name)}
      />
      {source === 'camera' ? (
        <CameraSource frontCameraEnabled={cameraFrontEnabled} onPictureTaken={onPicture} />
      ) : (
        <HowTo
          emoji={source === 'photo' ? 'framed_picture' : 'page_facing_up'}
          message={t(`commonMobile:documentPicker.${source}.howTo`, { megabytes: MAX_FILE_MEGABYTES })}
          buttonLabel={t(`commonMobile:documentPicker.${source}.choose`)}
          progress={isBusy}
          onPress={() => (source === 'photo' ? pickPhoto(onPicture) : pickDocument(onDocumentPicked))}
        />
      )}
    </Screen.ScrollView>
  )
}

function CameraSource(props: { frontCameraEnabled?: boolean; onPictureTaken: OnPicked }) {
  const t = useT()
  const permission = useCameraPermission()
  if (permission === 'denied')
    return <NotAuthorized message={t('commonMobile:documentPicker.camera.refused')} />
  return permission ? <Camera {...props} bottomSafeAreaEnabled /> : null
}
