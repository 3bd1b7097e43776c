// How far away somebody is, from how far apart their eyes are in a picture. Lengths are in millimetres.
import type { EyePoint } from '@/platform/EyeCamera'

export const ACUITY_TEST_DISTANCE_IN_MM = 3000
const CLOSEST = 2850
const FURTHEST = 3300

/** Between the pupils of a grown-up. */
export const AVERAGE_PUPILLARY_DISTANCE_IN_MILLIMETERS = 63

export const AcuityTestDistanceCheckResult = { Before: -1, Good: 0, After: 1 } as const
export type AcuityTestDistanceCheckResult =
  (typeof AcuityTestDistanceCheckResult)[keyof typeof AcuityTestDistanceCheckResult]

export function acuityTestDistanceCheck(distance = 0): AcuityTestDistanceCheckResult {
  if (distance < CLOSEST) return AcuityTestDistanceCheckResult.Before
  return distance > FURTHEST ? AcuityTestDistanceCheckResult.After : AcuityTestDistanceCheckResult.Good
}

/** 0 while an eye is hidden. */
export const getPupillaryDistanceInPixels = (leftEye?: EyePoint, rightEye?: EyePoint) =>
  leftEye && rightEye ? Math.hypot(leftEye.x - rightEye.x, leftEye.y - rightEye.y) : 0

interface Optics {
  pupillaryDistanceInMillimeters: number
  pupillaryDistanceInPixels: number
  focalLengthInMillimeters: number
  /** Along the same side as the picture's. */
  sensorSizeInMillimeters: number
  imageSizeInPixels: number
}

/** 0 when nothing was measured. */
export function getDistanceInMillimeters(optics: Optics) {
  const inPicture = optics.pupillaryDistanceInPixels * optics.sensorSizeInMillimeters
  if (!inPicture) return 0
  const { focalLengthInMillimeters, pupillaryDistanceInMillimeters, imageSizeInPixels } = optics
  return Math.round(
    (focalLengthInMillimeters * pupillaryDistanceInMillimeters * imageSizeInPixels) / inPicture,
  )
}

/** The mean without the lowest and the highest values: `proportion` of them goes at each end. */
export function trimmedMean(values: readonly number[], proportion: number) {
  const cut = Math.floor(proportion * values.length)
  const kept = [...values].sort((a, b) => a - b).slice(cut, values.length - cut)
  return kept.length ? kept.reduce((sum, value) => sum + value, 0) / kept.length : 0
}

export interface Size {
  width: number
  height: number
}

/** A picture that fills the preview loses its edges. Leads from its points to those of the preview. */
export function cropTo(viewport: Size, frame: Size) {
  const scale = Math.max(viewport.width / frame.width, viewport.height / frame.height)
  const offset = {
    x: (frame.width * scale - viewport.width) / 2,
    y: (frame.height * scale - viewport.height) / 2,
  }
  const place = (eye?: EyePoint) => eye && { x: eye.x * scale - offset.x, y: eye.y * scale - offset.y }
  return { offset, place }
}
