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

// Our own module, which only Android has: see modules/phone-sizes.
const android = requireOptionalNativeModule<{
  readPointsPerInch(): number
  readSensorSize(cameraId: string): SensorSize | null
}>('PhoneSizes')

/** An iPhone doesn't tell, but there are only two kinds of screens. */
export const iPhonePointsPerInch = (model: string, pixelsPerPoint: number) =>
  pixelsPerPoint === 2 || / mini$/i.test(model) ? 163 : 153

export const phoneSizes: PhoneSizes = {
  pointsPerInch: () =>
    android ? android.readPointsPerInch() : iPhonePointsPerInch(device.model, PixelRatio.get()),
  sensorSize: (cameraId) => android?.readSensorSize(cameraId) ?? null,
}
