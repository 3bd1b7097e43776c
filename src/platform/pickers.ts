import { Platform } from 'react-native'
import { files } from './files'

/** The picker's own copy: whoever takes it removes it. */
export interface Chosen {
  uri: string
  name?: string
  /** In bytes. */
  size: number
}

export interface ChosenPhoto extends Chosen {
  /** The MIME type, as the phone tells it. */
  type?: string
}

/**
 * The system's choosers. Each answers once it has left the screen, and gives nothing when the member cancels. A browser opens
 * one only during a press.
 */
export interface Pickers {
  photo(): Promise<Chosen | undefined>
  /** At most so many, in the order in which they were chosen. */
  photos(limit: number): Promise<ChosenPhoto[] | undefined>
  /** A new photo, by the system's camera. Fails when the member doesn't allow it. */
  takePhoto(camera: 'front' | 'back'): Promise<ChosenPhoto | undefined>
  /** `types` are MIME types, or families such as "image/*". Some choosers let other files through. */
  file(types: readonly string[]): Promise<Chosen | undefined>
}

const SLIDE_MS = 700

/**
 * An iPhone's chooser answers as it begins to slide away. A modal that closed below it meanwhile would leave an empty window on
 * top, and the app would take no touch any more.
 */
async function onceGone<T>(choosing: Promise<T>) {
  const answer = await choosing
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, SLIDE_MS))
  return answer
}

const chosen = async (uri: string, name?: string | null) => ({
  uri,
  name: name ?? undefined,
  size: await files.size(uri),
})

export const pickers: Pickers = {
  async photo() {
    const { launchImageLibraryAsync } = await import('expo-image-picker')
    // The system's picker needs no permission: the app sees only the photo that is chosen.
    const [photo] = (await onceGone(launchImageLibraryAsync({ mediaTypes: 'images' }))).assets ?? []
    return photo && chosen(photo.uri, photo.fileName)
  },

  async photos(limit) {
    const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } =
      await import('expo-image-picker')
    const choosing = launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: true,
      orderedSelection: true,
      selectionLimit: limit,
      // An iPhone would give its own format, which little else reads.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    })
    const { assets } = await onceGone(choosing)
    // Some of Android's choosers know no limit.
    const photos = assets?.slice(0, limit)
    return (
      photos &&
      Promise.all(
        photos.map(async ({ uri, fileName, mimeType }) => ({
          ...(await chosen(uri, fileName)),
          type: mimeType,
        })),
      )
    )
  },

  async takePhoto(camera) {
    const { CameraType, launchCameraAsync, requestCameraPermissionsAsync } = await import('expo-image-picker')
    if (!(await requestCameraPermissionsAsync()).granted) throw new Error('The camera is not allowed')
    const taking = launchCameraAsync({ mediaTypes: 'images', cameraType: CameraType[camera] })
    const [photo] = (await onceGone(taking)).assets ?? []
    return photo && { ...(await chosen(photo.uri, photo.fileName)), type: photo.mimeType }
  },

  async file(types) {
    const { getDocumentAsync } = await import('expo-document-picker')
    const choosing = getDocumentAsync({ type: [...types], copyToCacheDirectory: true })
    const [file] = (await onceGone(choosing)).assets ?? []
    return file && chosen(file.uri, file.name)
  },
}
