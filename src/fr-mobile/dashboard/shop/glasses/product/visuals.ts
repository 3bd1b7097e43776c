import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { findFrameImage, hasPhotoshoot } from '../../../../shopping/glasses/frameImages'
import type { VTOPhoto } from '../try-on/photos/useVTOContext'

/** One page of a frame’s pictures. */
export type EyewearFrameVisual =
  | { type: 'image'; imageIndex: number }
  /** A close look at the frame from the side. */
  | { type: 'zoomed' }
  | { type: 'vto_photo'; photo: VTOPhoto }

/** Drawings of a frame leave room for a close look; photographs are one already. */
export function visualsOf(frame: EyewearFrame, photos: readonly VTOPhoto[] = []): EyewearFrameVisual[] {
  const isZoomable =
    frame.images.length > 1 && !hasPhotoshoot(frame) && Boolean(findFrameImage(frame, { type: 'side' }))
  return [
    ...(isZoomable ? [{ type: 'zoomed' } as const] : []),
    ...frame.images.map((_, imageIndex) => ({ type: 'image', imageIndex }) as const),
    ...photos.map((photo) => ({ type: 'vto_photo', photo }) as const),
  ]
}

/** The place of the visual that shows first: the first picture, unless a flag’s settings ask for another. */
export function startOf(frame: EyewearFrame, settings: Record<string, unknown> = {}) {
  const zoomed = visualsOf(frame).findIndex(({ type }) => type === 'zoomed')
  if (settings.type === 'zoomed' && zoomed >= 0) return zoomed
  const wanted = (settings.type === 'image' && Number(settings.imageIndex)) || 0
  const last = Math.max(frame.images.length - 1, 0)
  return zoomed + 1 + Math.min(Math.max(wanted, 0), last)
}
