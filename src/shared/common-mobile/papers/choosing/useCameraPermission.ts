import { useEffect, useState } from 'react'
import { appState } from '@/platform/appState'
import { callPermissions } from '@/platform/callPermissions'
import { requestCameraPermission, type CameraPermission } from '@/platform/camera'

/** Asks once, on mounting. Nothing until the member has answered. What they allow in the settings counts from their return. */
export function useCameraPermission() {
  const [permission, setPermission] = useState<CameraPermission>()
  useEffect(() => {
    requestCameraPermission().then(setPermission, () => setPermission('denied'))
    return appState.onReturn(() => {
      callPermissions.check('camera').then(
        (status) => status === 'granted' && setPermission(status),
        () => {},
      )
    })
  }, [])
  return permission
}
