import { memo, useCallback, useMemo } from 'react'
import {
  CommonResolutions,
  useCameraDevice,
  useFrameOutput,
  type Constraint,
  type Frame,
} from 'react-native-vision-camera'
import { useFaceDetector } from 'react-native-vision-camera-face-detector'
import { createSynchronizable, scheduleOnRN } from 'react-native-worklets'
import { LiveCamera } from './LiveCamera'
import { phoneSizes, type SensorSize } from './phoneSizes'

export interface EyePoint {
  x: number
  y: number
}

/** What one frame shows of the first face in it. Points and frame are in its pixels, the optics in millimetres. */
export interface SeenEyes {
  leftEye?: EyePoint
  rightEye?: EyePoint
  frame: { width: number; height: number }
  focalLength: number
  sensor: SensorSize
}

export interface EyeCameraProps {
  /** Of the browser's slider. */
  label: string
  framesPerSecond: number
  /** Turns the frames upright, which costs time: only for drawing on the picture. */
  isUpright: boolean
  onEyes(eyes: SeenEyes): void
  /** Only in a browser, where no camera looks: there it is set by hand. In millimetres. */
  onDistance(distance: number): void
  /** There is no front camera, another app holds it, or it doesn't tell its measures. */
  onUnavailable(): void
}

// Somebody three metres away fills about a twentieth of the picture's width, and few pixels.
const DETECTION = { runLandmarks: true, performanceMode: 'accurate', minFaceSize: 0.03 } as const
const UNSTABILISED: Constraint[] = [{ videoStabilizationMode: 'off' }]
const FILM = { width: 36, height: 24 }

/**
 * An iPhone gives the focal length in pixels, frame by frame, and never its sensor's size. Both are told as if it had
 * taken the frame on film.
 */
const asOnFilm = (focalPixels: number, longerSide: number) => ({
  focalLength: (focalPixels / longerSide) * FILM.width,
  sensor: FILM,
})

/**
 * Looks for the member's eyes with the front camera. Its frames are read on the phone, and none is kept. Each measured
 * distance draws the page anew: without `memo`, the camera's thread would get its worklet anew too.
 */
export const EyeCamera = memo(function EyeCamera({
  framesPerSecond,
  isUpright,
  onEyes,
  onUnavailable,
}: EyeCameraProps) {
  const device = useCameraDevice('front')
  const detector = useFaceDetector(DETECTION)
  const lastReadAt = useMemo(() => createSynchronizable(0), [])

  const ownOptics = useMemo(() => {
    const sensor = device && phoneSizes.sensorSize(device.id)
    return sensor && device.focalLength ? { focalLength: device.focalLength, sensor } : undefined
  }, [device])
  const report = useCallback(
    (eyes: Omit<SeenEyes, 'focalLength' | 'sensor'>, focalPixels: number | undefined) => {
      const longerSide = Math.max(eyes.frame.width, eyes.frame.height)
      const optics = focalPixels ? asOnFilm(focalPixels, longerSide) : ownOptics
      if (optics) onEyes({ ...eyes, ...optics })
      else onUnavailable()
    },
    [ownOptics, onEyes, onUnavailable],
  )

  const output = useFrameOutput({
    targetResolution: CommonResolutions.UHD_16_9,
    pixelFormat: 'yuv',
    enablePhysicalBufferRotation: isUpright,
    // Only an iPhone has it, and only without stabilisation.
    enableCameraMatrixDelivery: true,
    onFrame: (frame: Frame) => {
      'worklet'
      try {
        const now = Date.now()
        if (now - lastReadAt.getBlocking() < 1000 / framesPerSecond) return
        lastReadAt.setBlocking(now)
        // Called on the detector itself: it is native, and loses its object otherwise.
        const face = detector.detectFaces(frame)[0]
        if (!face) return
        const { landmarks, frameWidth: width, frameHeight: height } = face
        const eyes = {
          leftEye: landmarks?.LEFT_EYE,
          rightEye: landmarks?.RIGHT_EYE,
          frame: { width, height },
        }
        scheduleOnRN(report, eyes, frame.cameraIntrinsicMatrix?.[0])
      } finally {
        frame.dispose()
      }
    },
  })

  return (
    <LiveCamera device={device} outputs={[output]} constraints={UNSTABILISED} onUnavailable={onUnavailable} />
  )
})
