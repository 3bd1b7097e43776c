/*
 * Lays debugging figures and a dot for each located eye over the camera's picture. The caller
 * passes one record, and its `mode` tells whether the measurement's inputs are there as well.
 * Without them the label holds just the distance; with them `linesOf` adds the optics and sizes.
 * The overlay lets touches through.
 */
import { Platform } from 'react-native'
import { BaseText, Box } from '@/design-system'
import type { EyePoint, SeenEyes } from '@/platform/EyeCamera'
import type { Size } from './distance'

/** Lengths are in millimetres, all else in pixels. */
interface FullRecord {
  /**
   * Tells the two kinds of record apart: checking it lets TypeScript accept the record in
   * `linesOf`.
   */
  mode: 'full'
  /**
   * Smoothed like the distance, whereas the eye points come from the latest frame alone.
   */
  averagePupillaryDistanceInPixels: number
  pupillaryDistance: number
  focalLength: number
  /** The side that counts. */
  sensorSize: number
  /**
   * Both sides of the sensor, of which `sensorSize` is the longer.
   */
  sensor: SeenEyes['sensor']
  frame: Size
  viewport: Size
  /**
   * How much of the enlarged picture is cut off at each side of the preview. A 900 × 1600 frame in
   * a 300 × 300 preview loses nothing across and about 116.67 at the top and at the bottom.
   */
  viewportCroppedOffset: EyePoint
}

/** The points are those of the preview. */
export type DebugRecord = { averageDistance: number; leftEyePoint?: EyePoint; rightEyePoint?: EyePoint } & (
  FullRecord | { mode?: undefined }
)

/**
 * Half of it is taken off each coordinate, so that the dot's centre and not its corner lies on the
 * eye.
 */
const DOT = 12
// Android's frames aren't mirrored, but the preview is.
const side = Platform.OS === 'android' ? 'right' : 'left'

/** For staff: what the distance was made of, over the camera's picture. */
export function DebugInfo(record: DebugRecord) {
  // The record stays whole beside these three, since its `mode` is still needed to narrow it
  // further down.
  const { averageDistance, leftEyePoint, rightEyePoint } = record
  return (
    <Box sx={{ position: 'absolute', inset: 0, pointerEvents: 'none' }}>
      {[leftEyePoint, rightEyePoint].map(
        (point, index) =>
          point && (
            <Box
              key={index}
              testID="eye"
              sx={{
                position: 'absolute',
                top: point.y - DOT / 2,
                [side]: point.x - DOT / 2,
                width: DOT,
                height: DOT,
                borderRadius: DOT / 2,
                backgroundColor: 'warning',
              }}
            />
          ),
      )}
      <Box
        sx={{
          position: 'absolute',
          bottom: '$px12',
          left: '$px12',
          padding: '$px8',
          borderRadius: '$px8',
          backgroundColor: 'rgba(0, 0, 0, 0.4)',
        }}
      >
        <BaseText
          size="size12"
          weight="bold"
          color="white"
        >{`distance: ${Math.round(averageDistance)}mm`}</BaseText>
        {record.mode === 'full' &&
          linesOf(record).map((line) => (
            <BaseText key={line} size="size12" color="white">
              {line}
            </BaseText>
          ))}
      </Box>
    </Box>
  )
}

function linesOf(record: FullRecord) {
  const { sensor, frame, viewport, viewportCroppedOffset: offset } = record
  const mm = (length: number) => `${length.toFixed(2)}mm`
  return [
    `pupillaryDistance: ${record.pupillaryDistance}mm (${record.averagePupillaryDistanceInPixels}px)`,
    `focalLength: ${mm(record.focalLength)}`,
    `sensorSize: ${mm(record.sensorSize)} (${mm(sensor.width)} x ${mm(sensor.height)})`,
    `frameSize: ${frame.width}px (${frame.width}px x ${frame.height}px)`,
    `viewport: ${viewport.width}px x ${viewport.height}px (x: ${offset.x}px, y: ${offset.y}px)`,
  ]
}
