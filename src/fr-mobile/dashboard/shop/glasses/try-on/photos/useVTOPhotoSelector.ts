import { showToast } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { files } from '@/platform/files'
import { pickers, type ChosenPhoto } from '@/platform/pickers'
import { pictures } from '@/platform/pictures'
import { skipNextAppLockOnAndroid } from '@/shared/common-mobile/app-lock/skipNextAppLock'
import { useT } from '../../../../../typed'

const MOST_PHOTOS = 3
const LONGEST_SIDE = 400
const JPEG_QUALITY = 0.8
/** What the library may hand over. A shot counts whatever its type. */
const LIBRARY_TYPES = ['image/jpg', 'image/jpeg', 'image/png']

interface Handlers {
  onCancel(): void
  /** Gets the photos as data URLs, which is none when nothing that was chosen can be used. */
  onPhoto(photos: string[]): void
}

async function toDataUrl({ uri }: ChosenPhoto) {
  const bytes = await pictures.toJpeg(uri, JPEG_QUALITY, { maxSide: LONGEST_SIDE })
  return `data:image/jpeg;base64,${btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))}`
}

/** Photos of the member's face, small enough to stay in memory. Each picker calls back once, unless it fails. */
export function useVTOPhotoSelector() {
  const t = useT()
  const { guard } = useSendGuard()
  const isMounted = useIsMounted()

  async function select(
    choose: () => Promise<ChosenPhoto[] | undefined>,
    isUsable: (photo: ChosenPhoto) => boolean,
    { onCancel, onPhoto }: Handlers,
  ) {
    const lockAgain = skipNextAppLockOnAndroid()
    const tell = (problem: 'unusable' | 'failed') =>
      showToast({ variant: 'negative', message: t(`eyewear:vtoFromPhoto.${problem}`) })
    try {
      const chosen = await choose().finally(lockAgain)
      if (!chosen) return onCancel()
      const readings = await Promise.allSettled(
        chosen.map(async (photo) => (isUsable(photo) ? toDataUrl(photo) : undefined)),
      )
      await Promise.allSettled(chosen.map(({ uri }) => files.remove(uri)))
      const photos = readings.flatMap((reading) =>
        reading.status === 'fulfilled' && reading.value ? [reading.value] : [],
      )
      // The member may have signed out in the meantime.
      if (!isMounted.current) return
      if (photos.length < chosen.length) tell('unusable')
      onPhoto(photos)
    } catch (error) {
      Logger.warn('No photo could be had for the try-on', { error })
      tell('failed')
    }
  }

  return {
    getPhotoFromCamera: ({ cameraType, ...handlers }: Handlers & { cameraType: 'front' | 'back' }) =>
      guard(() =>
        select(
          async () => {
            const photo = await pickers.takePhoto(cameraType)
            return photo && [photo]
          },
          () => true,
          handlers,
        ),
      ),
    getPhotoFromLibrary: (handlers: Handlers) =>
      guard(() =>
        select(
          () => pickers.photos(MOST_PHOTOS),
          ({ type }) => LIBRARY_TYPES.includes(type ?? ''),
          handlers,
        ),
      ),
  }
}
