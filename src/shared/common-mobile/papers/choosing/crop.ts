import type { Crop } from '@/platform/pictureSize'

export const CORNERS = {
  topLeft: ['left', 'top'],
  topRight: ['right', 'top'],
  bottomLeft: ['left', 'bottom'],
  bottomRight: ['right', 'bottom'],
} as const
export type Corner = keyof typeof CORNERS

const SMALLEST = 0.15
const within = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value))

/** The corner stays on the picture and clear of the opposite one. */
export function moveCorner(crop: Crop, corner: Corner, x: number, y: number): Crop {
  const [across, down] = CORNERS[corner]
  return {
    ...crop,
    [across]: across === 'left' ? within(x, 0, crop.right - SMALLEST) : within(x, crop.left + SMALLEST, 1),
    [down]: down === 'top' ? within(y, 0, crop.bottom - SMALLEST) : within(y, crop.top + SMALLEST, 1),
  }
}

export const nearestCorner = ({ left, top, right, bottom }: Crop, x: number, y: number): Corner =>
  `${y < (top + bottom) / 2 ? 'top' : 'bottom'}${x < (left + right) / 2 ? 'Left' : 'Right'}`

/** The same part of the picture, after a quarter turn clockwise. */
export const turnCrop = ({ left, top, right, bottom }: Crop): Crop => ({
  left: 1 - bottom,
  top: left,
  right: 1 - top,
  bottom: right,
})
