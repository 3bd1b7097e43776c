import { requireOptionalNativeModule } from 'expo'
import { PixelRatio } from 'react-native'
import { device } from './device'

/** In millimetres. */
export interface SensorSize {
  width: number
  height: number
}

/** What of this phone can be measured with a ruler. */
export interface PhoneSizes {
  /** How many layout units an inch of the screen's glass holds. */
  pointsPerInch(): number
  /** Nothing where the phone doesn't tell. */
  sensorSize(cameraId: string): SensorSize | null
}

// Our own module: see modules/phone-sizes. What only one system tells is missing on the other.
const native = requireOptionalNativeModule<{
  readPointsPerInch?(): number
  readSensorSize?(cameraId: string): SensorSize | null
  readPixelsPerPoint?(): number
}>('PhoneSizes')

/** An iPhone doesn't tell. Of those with three pixels to a point, all but these have nearly the same screen. */
const UNUSUAL_SCREENS = [
  { name: / 8 Plus$/, pixelsPerInch: 401 },
  { name: / mini$/i, pixelsPerInch: 476 },
]

function iPhonePixelsPerInch(model: string, scale: number) {
  if (scale === 2) return 326
  return UNUSUAL_SCREENS.find(({ name }) => name.test(model))?.pixelsPerInch ?? 460
}

/** Fewer for a member who lets everything be drawn larger: then a point takes more of the glass's pixels. */
export const iPhonePointsPerInch = (model: string, scale: number, pixelsPerPoint = scale) =>
  iPhonePixelsPerInch(model, scale) / pixelsPerPoint

export const phoneSizes: PhoneSizes = {
  pointsPerInch: () =>
    native?.readPointsPerInch?.() ??
    iPhonePointsPerInch(device.model, PixelRatio.get(), native?.readPixelsPerPoint?.()),
  sensorSize: (cameraId) => native?.readSensorSize?.(cameraId) ?? null,
}
