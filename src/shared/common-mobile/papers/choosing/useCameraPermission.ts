import { useEffect, useState } from 'react'
import { requestCameraPermission, type CameraPermission } from '@/platform/camera'

/** Asks once, on mounting. Nothing until the member has answered. */
export function useCameraPermission() {
  const [permission, setPermission] = useState<CameraPermission>()
  useEffect(() => {
    requestCameraPermission().then(setPermission, () => setPermission('denied'))
  }, [])
  return permission
}
