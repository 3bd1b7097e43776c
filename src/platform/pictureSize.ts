const MAX_SIDE = 1920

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
  /** In place of the limit on both sides, under which a long receipt couldn't be read. */
  maxWidth?: number
  /** In place of the usual limit on both sides. */
  maxSide?: number
}

/** The size within the limit that keeps the proportions. A smaller picture is never enlarged. */
export function fitted({ width, height }: Size, { maxWidth, maxSide = MAX_SIDE }: PictureEdit = {}) {
  const scale = Math.min(1, maxWidth ? maxWidth / width : maxSide / Math.max(width, height))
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
