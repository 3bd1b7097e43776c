import { useImperativeHandle } from 'react'
import { useCameraDevice, usePhotoOutput } from 'react-native-vision-camera'
import type { ViewfinderProps } from './camera'
import { LiveCamera } from './LiveCamera'

/** Like that of the other camera kit, but it focuses where the member taps, if the phone's camera can. */
export function Viewfinder({ ref, facing, flash, onReady, onUnavailable }: ViewfinderProps) {
  const device = useCameraDevice(facing)
  // By itself, an iPhone would write HEIC.
  const output = usePhotoOutput({ containerFormat: 'jpeg' })
  useImperativeHandle(ref, () => ({
    async takePicture() {
      const flashMode = flash && device?.hasFlash ? 'on' : 'off'
      const { filePath } = await output.capturePhotoToFile({ flashMode, enableShutterSound: false }, {})
      return `file://${filePath}`
    },
  }))
  return (
    <LiveCamera
      device={device}
      outputs={[output]}
      enableNativeTapToFocusGesture={device?.supportsFocusMetering}
      onStarted={onReady}
      onUnavailable={onUnavailable}
    />
  )
}
