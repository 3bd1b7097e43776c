import type { ReactNode } from 'react'
import type { Size } from './pictureSize'

export const MAX_ZOOM = 4
export const ZOOM_STEP = 0.5

export const limitZoom = (zoom: number) => Math.min(MAX_ZOOM, Math.max(1, zoom))

export interface Zoomable {
  /** From 1, where the content fits, to `MAX_ZOOM`. */
  zoom: number
  /** The member pinched, or used the keyboard. */
  onZoom(zoom: number): void
  /** For screen readers. */
  label: string
}

export interface ZoomViewProps extends Zoomable {
  /** Gets the size of the view, multiplied by the zoom. */
  children(size: Size): ReactNode
}

/** The scroll offset that keeps the middle of the view on the same spot while the content grows by `factor`. */
export const keepMiddle = (offset: number, length: number, factor: number) =>
  Math.max(0, (offset + length / 2) * factor - length / 2)

type Finger = { pageX: number; pageY: number }

/** The distance between two fingers; 0 for fewer. */
export function spread(touches: ArrayLike<Finger>) {
  const [first, second] = Array.from(touches)
  return first && second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : 0
}
