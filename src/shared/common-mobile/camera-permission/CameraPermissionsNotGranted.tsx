import { Button, Icon, isSmallScreen, Text, VStack, type BoxProps } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { textHook } from '@/foundation/texts'
import { NotAuthorized } from '../papers/choosing/NotAuthorized'
import type { CameraPermissionTextKey } from './feature'
import { useCameraPermissions } from './useCameraPermissions'

const useT = textHook<CameraPermissionTextKey>()

interface Props {
  style?: BoxProps['style']
  notAuthorizedText?: string
  allowCameraText?: string
  allowCameraButton?: string
  forceSmallButton?: boolean
}

/** Stands where the camera's picture will be. Once the camera is allowed, or before that is known, it is empty. */
export function CameraPermissionsNotGranted(props: Props) {
  const { style, notAuthorizedText, allowCameraText, allowCameraButton, forceSmallButton = false } = props
  const t = useT()
  const { checked, granted, status, request } = useCameraPermissions()
  const { guard } = useSendGuard()
  if (!checked || granted) return null

  return (
    <VStack style={style} sx={{ justifyContent: 'center' }}>
      {status === 'blocked' ? (
        <NotAuthorized
          message={notAuthorizedText ?? t('app:cameraPermissionsNotGranted.notAuthorizedText')}
        />
      ) : (
        <VStack gap="$px16" sx={{ alignItems: 'center', marginHorizontal: '$px32' }}>
          <Icon visual="Camera" size={isSmallScreen ? 100 : 138} color="grey500" />
          <Text textAlign="center">
            {allowCameraText ?? t('app:cameraPermissionsNotGranted.allowCameraText')}
          </Text>
          <Button size={forceSmallButton || isSmallScreen ? 'sm' : 'md'} onPress={() => guard(request)}>
            {allowCameraButton ?? t('app:cameraPermissionsNotGranted.allowCameraButton')}
          </Button>
        </VStack>
      )}
    </VStack>
  )
}
