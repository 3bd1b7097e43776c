/*
 * Turns the eyes seen by the front camera into a steady distance and passes it to the caller. Each
 * sighting goes through `measure`, which computes a raw distance, averages it with the recent ones
 * and applies the correction factor. A distance that arrives ready-made goes through `take` and is
 * passed on as it is. The camera runs only with permission granted, the route focused and the lock
 * away. With debugging on, the figures behind the estimate are also drawn over the picture.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { colors } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useIsBehindLock, useLatest } from '@/foundation/hooks'
import { EyeCamera, type SeenEyes } from '@/platform/EyeCamera'
import { CameraPermissionsNotGranted } from '@/shared/common-mobile/camera-permission/CameraPermissionsNotGranted'
import { useCameraPermissions } from '@/shared/common-mobile/camera-permission/useCameraPermissions'
import { useT } from '../../../../typed'
import { DebugInfo, type DebugRecord } from './DebugInfo'
import {
  AVERAGE_PUPILLARY_DISTANCE_IN_MILLIMETERS,
  cropTo,
  getDistanceInMillimeters,
  getPupillaryDistanceInPixels,
  trimmedMean,
} from './distance'

const FRAMES_PER_SECOND = 10
/** A second's worth. */
const SMOOTHED = 10
/**
 * The share cut at each end. Of ten values two go at either end and six are averaged; with fewer
 * than four none is cut.
 */
const TRIMMED = 0.25

interface Props {
  /** What the estimate is multiplied by. */
  fudgeFactor: number
  /** In millimetres. Nothing is reported while no face is seen. */
  onDistanceChange(distance: number): void
  onUnavailable(): void
  withDebug: boolean
}

/** The front camera's picture, and how far away the face in it is. */
export function AcuityDistanceDetector({ fudgeFactor, onDistanceChange, onUnavailable, withDebug }: Props) {
  const t = useT()
  const { granted } = useCameraPermissions()
  const isBehindLock = useIsBehindLock()
  const isInFront = useIsRouteFocused() && !isBehindLock
  // Kept in refs, because a new sample or size needs no render by itself.
  const recent = useRef<{ distance: number; pixels: number }[]>([])
  const viewport = useRef({ width: 0, height: 0 })
  const [debug, setDebug] = useState<DebugRecord>()

  function measure({ leftEye, rightEye, frame, focalLength, sensor }: SeenEyes) {
    const pixels = getPupillaryDistanceInPixels(leftEye, rightEye)
    // Phones are held upright, and sensors lie across.
    const sensorSize = Math.max(sensor.width, sensor.height)
    // Sensor and picture are both taken by their longer side, so the two sizes match. With 3 mm
    // focal length, a 4.8 mm side, 1920 px and eyes 63 px apart this gives 3 × 63 × 1920 ÷ (63 ×
    // 4.8) = 1200 mm.
    const distance = getDistanceInMillimeters({
      pupillaryDistanceInMillimeters: AVERAGE_PUPILLARY_DISTANCE_IN_MILLIMETERS,
      pupillaryDistanceInPixels: pixels,
      focalLengthInMillimeters: focalLength,
      sensorSizeInMillimeters: sensorSize,
      imageSizeInPixels: Math.max(frame.width, frame.height),
    })
    // 0 means that an eye was hidden or a size missing. Leaving here keeps the zero out of the
    // average.
    if (!distance) return

    recent.current = [...recent.current, { distance, pixels }].slice(-SMOOTHED)
    const mean = (of: 'distance' | 'pixels') =>
      trimmedMean(
        recent.current.map((one) => one[of]),
        TRIMMED,
      )
    // The raw values are stored and the factor is applied once, after averaging: 1200 × 1.08 =
    // 1296.
    const averageDistance = mean('distance') * fudgeFactor
    onDistanceChange(averageDistance)
    if (!withDebug) return

    // Eye positions are in pixels of the frame and have to be moved to where the cropped preview
    // shows them.
    const { offset, place } = cropTo(viewport.current, frame)
    setDebug({
      mode: 'full',
      leftEyePoint: place(leftEye),
      rightEyePoint: place(rightEye),
      averageDistance,
      averagePupillaryDistanceInPixels: mean('pixels'),
      pupillaryDistance: AVERAGE_PUPILLARY_DISTANCE_IN_MILLIMETERS,
      focalLength,
      sensorSize,
      sensor,
      frame,
      viewport: viewport.current,
      viewportCroppedOffset: offset,
    })
  }
  // Neither smoothed nor multiplied by the factor, and without eye positions for the debug view.
  function take(distance: number) {
    onDistanceChange(distance)
    if (withDebug) setDebug({ averageDistance: distance })
  }

  // The camera would start anew with each new function.
  const latest = useLatest({ measure, take, onUnavailable })
  // Created once and kept for the component's life. They read `latest` at the time of the call, so
  // they still reach the current callbacks and settings.
  const [listeners] = useState(() => ({
    onEyes: (eyes: SeenEyes) => latest.current.measure(eyes),
    onDistance: (distance: number) => latest.current.take(distance),
    onUnavailable: () => latest.current.onUnavailable(),
  }))

  if (!granted)
    return (
      <CameraPermissionsNotGranted
        style={styles.whole}
        allowCameraText={t('eyecare:setupDistanceAutomatic.allowCamera')}
      />
    )
  return (
    <View
      style={[styles.whole, styles.picture]}
      onLayout={({ nativeEvent }) => (viewport.current = nativeEvent.layout)}
    >
      {isInFront && (
        <EyeCamera
          label={t('eyecare:setupDistanceAutomatic.distance')}
          framesPerSecond={FRAMES_PER_SECOND}
          isUpright={withDebug}
          {...listeners}
        />
      )}
      {withDebug && debug && <DebugInfo {...debug} />}
    </View>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 }, picture: { backgroundColor: colors.grey100 } })
