import { useCallback, useMemo, useRef } from 'react'
import { Platform } from 'react-native'
import { useCameraDevice, useFrameOutput, type Frame } from 'react-native-vision-camera'
import { PhotoRecognizer, useTextRecognition, type Text } from 'react-native-vision-camera-ocr-plus'
import { createSynchronizable, scheduleOnRN } from 'react-native-worklets'
import { LiveCamera } from './LiveCamera'
import type { TextBlock, TextCameraProps } from './textRecognition'

// The kit would skip frames by their number, which depends on the camera: they are skipped by time here.
const EVERY_FRAME = { language: 'latin', frameSkipThreshold: 1 } as const

const toBlocks = ({ blocks }: Text): TextBlock[] =>
  blocks.map(({ blockText, blockFrame }) => ({ text: blockText, frame: blockFrame }))

export const readPicture = async (uri: string) => toBlocks(await PhotoRecognizer({ uri }))

export function TextCamera({ framesPerSecond, onBlocks, onUnavailable }: TextCameraProps) {
  const device = useCameraDevice('back')
  const { scanText } = useTextRecognition(EVERY_FRAME)
  const lastReadAt = useMemo(() => createSynchronizable(0), [])
  const lastReading = useRef('')
  const report = useCallback(
    (text: Text) => {
      // While the kit is at work on a frame, it gives its last reading again. No two frames are alike to the pixel.
      const reading = JSON.stringify(text)
      if (reading === lastReading.current) return
      lastReading.current = reading
      onBlocks(toBlocks(text))
    },
    [onBlocks],
  )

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

  return (
    <LiveCamera
      device={device}
      outputs={[output]}
      enableNativeTapToFocusGesture={device?.supportsFocusMetering}
      onUnavailable={onUnavailable}
    />
  )
}
