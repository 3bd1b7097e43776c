/** It holds for the shorter side, so a long receipt stays as wide as any other page, and can be read. */
const MAX_SHORT_SIDE = 1440

export interface Size {
  width: number
  height: number
}

/** The edges of a part of a picture, each from 0 to 1. */
export type Crop = Record<'left' | 'top' | 'right' | 'bottom', number>
export const WHOLE: Crop = { left: 0, top: 0, right: 1, bottom: 1 }

/** In this order: turned, cropped, made smaller. */
export interface PictureEdit {
  /** Quarter turns, clockwise. */
  turns?: number
  crop?: Crop
  /** In place of the usual limit. */
  maxWidth?: number
  /** Of both sides, in place of the usual limit. */
  maxSide?: number
}

/** The size within the limit that keeps the proportions. A smaller picture is never enlarged. */
export function fitted({ width, height }: Size, { maxWidth, maxSide }: PictureEdit = {}) {
  function limit() {
    if (maxWidth) return maxWidth / width
    return maxSide ? maxSide / Math.max(width, height) : MAX_SHORT_SIDE / Math.min(width, height)
  }
  const scale = Math.min(1, limit())
  const side = (length: number) => Math.max(1, Math.round(length * scale))
  return { width: side(width), height: side(height) }
}

export const turned = ({ width, height }: Size, turns = 0): Size =>
  turns % 2 ? { width: height, height: width } : { width, height }

/** What an edit keeps, in pixels of the turned picture. */
export function keptArea(picture: Size, { turns, crop = WHOLE }: PictureEdit) {
  const { width, height } = turned(picture, turns)
  const [originX, originY] = [Math.floor(crop.left * width), Math.floor(crop.top * height)]
  return {
    originX,
    originY,
    width: Math.ceil(crop.right * width) - originX,
    height: Math.ceil(crop.bottom * height) - originY,
  }
}
