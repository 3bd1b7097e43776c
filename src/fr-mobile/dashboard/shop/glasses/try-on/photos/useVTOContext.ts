import { useMemo, useSyncExternalStore } from 'react'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { generateStringIdentifier } from '@/foundation/identifiers'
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
let photos: readonly MemberPhoto[] = []
const listeners = new Set<() => void>()

function keep(next: readonly MemberPhoto[]) {
  photos = next
  for (const listener of listeners) listener()
}
onSignOut(() => keep([]))

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
const usePhotos = () => useSyncExternalStore(subscribe, () => photos)

const context = {
  /** No service draws frames on photos yet, so only developers see how it will be. */
  isVTOFromPhotoEnabled: __DEV__,
  addPhoto: (dataUrls: readonly string[]) =>
    keep([...photos, ...dataUrls.map((dataUrl) => ({ photoId: generateStringIdentifier(), dataUrl }))]),
  removePhoto: (photoId: string) => keep(photos.filter((photo) => photo.photoId !== photoId)),
}

/** The member's photos, on which frames are tried on. */
export const useVTOContext = () => context

/** The photos that show the member with this frame. Until a service draws it, they are the photos as they are. */
export function useVTOContextForFrame(frame: EyewearFrame | undefined) {
  const all = usePhotos()
  const vtoId = frame?.vtoId
  const vtoPhotos = useMemo(
    (): VTOPhoto[] => (vtoId ? all.map((photo) => ({ ...photo, vtoId })) : []),
    [all, vtoId],
  )
  return { vtoPhotos }
}
