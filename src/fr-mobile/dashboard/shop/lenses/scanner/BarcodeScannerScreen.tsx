import { useState } from 'react'
import { Platform, useWindowDimensions } from 'react-native'
import { BaseText, Box, Button, HeadingNext, Loader, Screen, type Sx } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { isRunningOnEmulator } from '@/foundation/device'
import { useIsBehindLock } from '@/foundation/hooks'
import { BarcodeCamera, readsWithCamera } from '@/platform/BarcodeCamera'
import { CameraPermissionsNotGranted } from '@/shared/common-mobile/camera-permission/CameraPermissionsNotGranted'
import { useCameraPermissions } from '@/shared/common-mobile/camera-permission/useCameraPermissions'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type FrScreen } from '../../../../typed'
import { useBarcodeSearch } from './useBarcodeSearch'

const TEXTS = 'contactLens:barcodeScanner'
/** An emulator has no box to look at. */
const SAMPLE = '0730822367202'
const BELOW_PICTURE = 200

/** Finds the lenses that a member wears already by the barcode on their box. */
export default function BarcodeScannerScreen({ navigation }: FrScreen<'ContactLensBarcodeScannerModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const { height } = useWindowDimensions()
  const { checked, granted } = useCameraPermissions()
  const [isUnavailable, setIsUnavailable] = useState(false)
  const { isSearching, find } = useBarcodeSearch(navigation)
  const isBehindLock = useIsBehindLock()
  const isInFront = useIsRouteFocused() && !isBehindLock

  const isRefused = readsWithCamera && checked && !granted
  const canRead = (granted || !readsWithCamera) && !isUnavailable
  function hint() {
    if (isRefused) return 'noAccess'
    if (isUnavailable) return 'noCamera'
    if (isSearching) return 'searching'
    return readsWithCamera ? 'point' : 'type'
  }

  return (
    <Screen.Container backgroundColor="white">
      <Box
        sx={{ backgroundColor: isRefused ? undefined : 'grey900' }}
        style={{ height: height - BELOW_PICTURE }}
      >
        {isRefused && <CameraPermissionsNotGranted style={{ flex: 1 }} />}
        {canRead && isInFront && (
          <BarcodeCamera
            labels={{ number: t(`${TEXTS}.number`), search: t(`${TEXTS}.search`) }}
            onBarcode={find}
            onUnavailable={() => setIsUnavailable(true)}
          />
        )}
        {canRead && (
          <Box sx={layer}>
            <Box sx={frame} />
          </Box>
        )}
        {isSearching && <Loader color="white" sx={layer} />}
      </Box>
      <Screen.Nav style={bar} leftItem={<Screen.BackButton visual="Close" onPress={close} />} />
      <Box sx={panel}>
        <HeadingNext level="h1" size="xs" align="center">
          {t(`${TEXTS}.title`)}
        </HeadingNext>
        <BaseText role="status" color="$grey700" align="center">
          {t(`${TEXTS}.${hint()}`)}
        </BaseText>
        {(isRefused || isUnavailable) && (
          <Button variant="secondary" onPress={close}>
            {t(`${TEXTS}.notFound.cta.manualSearch`)}
          </Button>
        )}
        {isRunningOnEmulator() && (
          <Button size="sm" variant="secondary" onPress={() => find(SAMPLE)}>
            {SAMPLE}
          </Button>
        )}
      </Box>
    </Screen.Container>
  )
}

/** Over the picture, which can still be touched. */
const layer: Sx = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: '100%',
  height: '100%',
  justifyContent: 'center',
  pointerEvents: 'none',
}
const frame: Sx = {
  marginHorizontal: '20%',
  aspectRatio: 1.5,
  bottom: Platform.OS === 'ios' ? 20 : 0,
  borderWidth: 5,
  borderColor: 'white',
  borderRadius: '$px16',
  backgroundColor: '#ffffff33',
}
const bar = { position: 'absolute', top: 0, left: 0, right: 0 } as const
const panel: Sx = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  width: '100%',
  minHeight: BELOW_PICTURE,
  gap: '$px8',
  alignItems: 'center',
  justifyContent: 'center',
  padding: '$px16',
  backgroundColor: 'white',
}
