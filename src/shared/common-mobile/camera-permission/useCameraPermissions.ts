import { useEffect, useSyncExternalStore } from 'react'
import { Logger } from '@/foundation/logger'
import { observable } from '@/foundation/observable'
import { appState } from '@/platform/appState'
import { callPermissions, type PermissionStatus } from '@/platform/callPermissions'
import { useTracking } from '../tracking/TrackingProvider'

/** One for all screens: a permission that is given on one of them counts on the others. Nothing until it is known. */
const status = observable<PermissionStatus | undefined>(undefined)

export const setGlobalCameraPermissionStatus = (newStatus: PermissionStatus) => status.set(newStatus)

const check = () =>
  void callPermissions.check('camera').then(setGlobalCameraPermissionStatus, (error) => {
    Logger.warn('The camera’s permission could not be read', { error })
    setGlobalCameraPermissionStatus('denied')
  })

/** Never prompts by itself. What the member changes in the settings counts from their return. */
export function useCameraPermissions() {
  const { trackEvent } = useTracking()
  const shared = useSyncExternalStore(status.subscribe, status.get)
  useEffect(() => {
    check()
    return appState.onReturn(check)
  }, [])

  async function request() {
    trackEvent({ name: 'permission_requested', properties: { type: 'camera' } })
    try {
      const answer = await callPermissions.request('camera')
      trackEvent({ name: 'permission_request_answered', properties: { status: answer, type: 'camera' } })
      setGlobalCameraPermissionStatus(answer)
    } catch (error) {
      Logger.warn('The camera could not be asked for', { error })
    }
  }

  return { status: shared, checked: shared !== undefined, granted: shared === 'granted', request }
}
