import { useCallback, useEffect, useMemo } from 'react'
import { Platform } from 'react-native'
import { Camera, useCameraDevice, useFrameOutput, type Frame } from 'react-native-vision-camera'
import { PhotoRecognizer, useTextRecognition, type Text } from 'react-native-vision-camera-ocr-plus'
import { createSynchronizable, scheduleOnRN } from 'react-native-worklets'
import type { TextBlock, TextCameraProps } from './textRecognition'

// The kit would skip frames by their number, which depends on the camera: they are skipped by time here.
const EVERY_FRAME = { language: 'latin', frameSkipThreshold: 1 } as const
const DEVICE_WAIT_MS = 3000

const toBlocks = ({ blocks }: Text): TextBlock[] =>
  blocks.map(({ blockText, blockFrame }) => ({ text: blockText, frame: blockFrame }))

export const readPicture = async (uri: string) => toBlocks(await PhotoRecognizer({ uri }))

export function TextCamera({ framesPerSecond, onBlocks, onUnavailable }: TextCameraProps) {
  const device = useCameraDevice('back')
  const { scanText } = useTextRecognition(EVERY_FRAME)
  const lastReadAt = useMemo(() => createSynchronizable(0), [])
  const report = useCallback((text: Text) => onBlocks(toBlocks(text)), [onBlocks])

  const output = useFrameOutput({
    // Android's recognition reads no other format.
    pixelFormat: Platform.OS === 'android' ? 'rgb' : 'yuv',
    onFrame: (frame: Frame) => {
      'worklet'
      try {
        const now = Date.now()
        if (now - lastReadAt.getBlocking() < 1000 / framesPerSecond) return
        lastReadAt.setBlocking(now)
        scheduleOnRN(report, scanText(frame))
      } finally {
        frame.dispose()
      }
    },
  })

  // The kit lists the cameras a moment after its start, and never says that there is none.
  useEffect(() => {
    if (device) return
    const timer = setTimeout(onUnavailable, DEVICE_WAIT_MS)
    return () => clearTimeout(timer)
  }, [device, onUnavailable])

  return device ? (
    <Camera
      style={{ flex: 1 }}
      device={device}
      isActive
      outputs={[output]}
      enableNativeTapToFocusGesture={device.supportsFocusMetering}
      onError={onUnavailable}
    />
  ) : null
}
