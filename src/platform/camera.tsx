import { Camera, CameraView } from 'expo-camera'
import { useImperativeHandle, useRef, type Ref } from 'react'

export type CameraPermission = 'granted' | 'denied'

export interface Shutter {
  /** The address of a JPEG file, which the caller removes. */
  takePicture(): Promise<string>
}

export interface ViewfinderProps {
  ref: Ref<Shutter>
  facing: 'front' | 'back'
  flash: boolean
  onReady(): void
  /** There is no camera, or another app holds it. */
  onUnavailable(): void
}

export const hasFlash: boolean = true

export const requestCameraPermission = async (): Promise<CameraPermission> =>
  (await Camera.requestCameraPermissionsAsync()).granted ? 'granted' : 'denied'

/** Fills its parent. The camera runs for as long as this is mounted, and focuses by itself. */
export function Viewfinder({ ref, facing, flash, onReady, onUnavailable }: ViewfinderProps) {
  const view = useRef<CameraView>(null)
  useImperativeHandle(ref, () => ({
    async takePicture() {
      const picture = await view.current?.takePictureAsync({ shutterSound: false })
      if (!picture) throw new Error('The camera gave no picture')
      return picture.uri
    },
  }))
  return (
    <CameraView
      ref={view}
      style={{ flex: 1 }}
      facing={facing}
      flash={flash ? 'on' : 'off'}
      animateShutter={false}
      onCameraReady={onReady}
      onMountError={onUnavailable}
    />
  )
}
