import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, HStack, IconButton, MotionView, PressArea, Text, type Sx } from '@/design-system'
import { hasFlash, Viewfinder, type Shutter } from '@/platform/camera'
import type { LocalFile } from '@/platform/files'
import { useIsBehindLock } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useLoaded } from '@/foundation/useLoaded'
import { tellFailure } from '../../forms/failures'
import { discard, keepPicture } from './accepting'
import { useT } from './typed'

interface Props {
  /** "VisionCamera" focuses where the member taps. Its kit loads only then. */
  implementation?: 'CameraKit' | 'VisionCamera'
  frontCameraEnabled?: boolean
  bottomSafeAreaEnabled?: boolean
  onPictureTaken(picture: LocalFile): void
}

const plain = { Viewfinder }

/**
 * Fills its parent. Show it once `useCameraPermission` says "granted". It mustn't go on filming under another screen, such
 * as the one that shows its picture, or under the lock.
 */
export function Camera(props: Props) {
  const isBehindLock = useIsBehindLock()
  return useIsFocused() && !isBehindLock ? <OpenCamera {...props} /> : null
}

function OpenCamera(props: Props) {
  const { implementation = 'CameraKit', frontCameraEnabled, bottomSafeAreaEnabled, onPictureTaken } = props
  const kit = useLoaded(
    () => import('@/platform/FocusingViewfinder'),
    implementation === 'CameraKit' ? plain : undefined,
  )
  const t = useT()
  const { bottom } = useSafeAreaInsets()
  const shutter = useRef<Shutter>(null)
  const [status, setStatus] = useState<'starting' | 'ready' | 'taking' | 'unavailable'>('starting')
  const [isFront, setIsFront] = useState(false)
  const [flash, setFlash] = useState(false)

  async function take() {
    if (status !== 'ready' || !shutter.current) return
    setStatus('taking')
    const fileUri = await shutter.current
      .takePicture()
      .then((uri) => keepPicture(uri).finally(() => discard(uri)))
      .catch((error) => {
        Logger.warn('Could not take a picture', { error })
        tellFailure(error, t('commonMobile:documentPicker.camera.failed'))
      })
    setStatus('ready')
    if (!fileUri) return
    // Without a shutter, the member has left in the meantime.
    if (shutter.current) onPictureTaken({ fileUri, mimeType: 'image/jpeg' })
    else await discard(fileUri)
  }

  return (
    <Box sx={{ flex: 1 }}>
      <Box sx={{ flex: 1, minHeight: 160, justifyContent: 'center', backgroundColor: 'black' }}>
        {status === 'unavailable' ? (
          <Text role="alert" color="white" textAlign="center" sx={{ padding: '$px24' }}>
            {t('commonMobile:documentPicker.camera.unavailable')}
          </Text>
        ) : (
          kit && (
            <kit.Viewfinder
              ref={shutter}
              facing={isFront ? 'front' : 'back'}
              flash={flash}
              onReady={() => setStatus((now) => (now === 'starting' ? 'ready' : now))}
              onUnavailable={() => setStatus('unavailable')}
            />
          )
        )}
        {status === 'taking' && <MotionView style={blink} />}
      </Box>
      <HStack sx={controls} style={{ marginBottom: bottomSafeAreaEnabled ? bottom : 0 }}>
        <Box sx={side}>
          {hasFlash && (
            <IconButton
              visual="Flash"
              variant={flash ? 'primary' : 'secondary'}
              role="switch"
              aria-checked={flash}
              accessibilityLabel={t('commonMobile:documentPicker.camera.flash')}
              onPress={() => setFlash(!flash)}
            />
          )}
        </Box>
        <PressArea
          aria-label={t('commonMobile:documentPicker.camera.take')}
          aria-busy={status === 'taking'}
          disabled={status === 'starting' || status === 'unavailable'}
          haptic="light"
          sx={{ ...shutterButton, backgroundColor: status === 'ready' ? 'action500' : 'grey400' }}
          onPress={take}
        />
        <Box sx={side}>
          {frontCameraEnabled && (
            <IconButton
              visual="Refresh"
              variant="secondary"
              accessibilityLabel={t('commonMobile:documentPicker.camera.flip')}
              onPress={() => setIsFront(!isFront)}
            />
          )}
        </Box>
      </HStack>
    </Box>
  )
}

const controls: Sx = { alignItems: 'center', paddingVertical: '$px16' }
const side: Sx = { flex: 1, alignItems: 'center' }
const shutterButton: Sx = { width: 64, height: 64, borderRadius: 32, borderWidth: 6, borderColor: '#E5E4E4' }
const blink = {
  position: 'absolute',
  inset: 0,
  opacity: 0,
  backgroundColor: 'white',
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 250,
} as const
