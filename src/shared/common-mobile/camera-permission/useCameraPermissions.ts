import { useEffect, useSyncExternalStore } from 'react'
import { Logger } from '@/foundation/logger'
import { appState } from '@/platform/appState'
import { callPermissions, type PermissionStatus } from '@/platform/callPermissions'
import { useTracking } from '../tracking/TrackingProvider'

/** One for all screens: a permission that is given on one of them counts on the others. Nothing until it is known. */
let status: PermissionStatus | undefined
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export function setGlobalCameraPermissionStatus(newStatus: PermissionStatus) {
  status = newStatus
  for (const listener of listeners) listener()
}

const check = () =>
  void callPermissions.check('camera').then(setGlobalCameraPermissionStatus, (error) => {
    Logger.warn('The camera’s permission could not be read', { error })
    setGlobalCameraPermissionStatus('denied')
  })

/** Never prompts by itself. What the member changes in the settings counts from their return. */
export function useCameraPermissions() {
  const { trackEvent } = useTracking()
  const shared = useSyncExternalStore(subscribe, () => status)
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
