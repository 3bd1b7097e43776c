import { useEffect, useSyncExternalStore } from 'react'
import { Camera, type CameraDevice, type CameraViewProps } from 'react-native-vision-camera'
import { appState } from './appState'

const DEVICE_WAIT_MS = 3000

interface Props extends Pick<
  CameraViewProps,
  'outputs' | 'constraints' | 'enableNativeTapToFocusGesture' | 'onStarted'
> {
  device: CameraDevice | undefined
  /** There is no camera, or another app holds it. */
  onUnavailable(): void
}

/** Fills its parent, and runs for as long as it is mounted and the app isn't left. */
export function LiveCamera({ device, onUnavailable, ...props }: Props) {
  // On Android the kit would go on filming, until the system takes the camera away for good.
  const isLeft = useSyncExternalStore(appState.onChange, appState.current) === 'background'
  // The kit lists the cameras a moment after its start, and never says that there is none.
  useEffect(() => {
    if (device) return
    const timer = setTimeout(onUnavailable, DEVICE_WAIT_MS)
    return () => clearTimeout(timer)
  }, [device, onUnavailable])

  return device ? (
    <Camera style={{ flex: 1 }} device={device} isActive={!isLeft} onError={onUnavailable} {...props} />
  ) : null
}
