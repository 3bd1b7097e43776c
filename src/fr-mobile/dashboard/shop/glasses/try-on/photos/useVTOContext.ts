import { useMemo, useSyncExternalStore } from 'react'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'

interface MemberPhoto {
  photoId: string
  dataUrl: string
}

/** The member wearing a frame. `vtoId` is the frame's model in the try-on. */
export interface VTOPhoto extends MemberPhoto {
  vtoId: string
}

/** They show the member's face, so they are kept in memory alone. */
const photos = observable<readonly MemberPhoto[]>([])
onSignOut(() => photos.set([]))

const context = {
  /** No service draws frames on photos yet, so only developers see how it will be. */
  isVTOFromPhotoEnabled: __DEV__,
  addPhoto: (dataUrls: readonly string[]) =>
    photos.set([
      ...photos.get(),
      ...dataUrls.map((dataUrl) => ({ photoId: generateStringIdentifier(), dataUrl })),
    ]),
  removePhoto: (photoId: string) => photos.set(photos.get().filter((photo) => photo.photoId !== photoId)),
}

/** The member's photos, on which frames are tried on. */
export const useVTOContext = () => context

/** The photos that show the member with this frame. Until a service draws it, they are the photos as they are. */
export function useVTOContextForFrame(frame: EyewearFrame | undefined) {
  const all = useSyncExternalStore(photos.subscribe, photos.get)
  const vtoId = frame?.vtoId
  const vtoPhotos = useMemo(
    (): VTOPhoto[] => (vtoId ? all.map((photo) => ({ ...photo, vtoId })) : []),
    [all, vtoId],
  )
  return { vtoPhotos }
}
