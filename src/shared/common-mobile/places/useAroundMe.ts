import { useEffect, useState } from 'react'
import { useAppState } from '@/foundation/hooks'
import { deviceLocation } from '@/platform/location'
import {
  canRequestGeolocationPermission,
  getAndRequestGeolocationPermissions,
  getCurrentCoordinates,
} from './position'

/** The choice "around me": whether it is offered, and how the last try went. */
export function useAroundMe() {
  const [isOffered, setIsOffered] = useState(false)
  const [status, setStatus] = useState<'locating' | 'refused' | 'unknown'>()
  // The member may come back from the system's settings.
  const appState = useAppState()

  useEffect(() => {
    if (appState === 'active') void canRequestGeolocationPermission().then(setIsOffered)
  }, [appState])

  async function locate() {
    setStatus('locating')
    if (!(await getAndRequestGeolocationPermissions())) return void setStatus('refused')
    await deviceLocation.switchOn().catch(() => {}) // the position may be known all the same
    const coordinates = await getCurrentCoordinates()
    if (!coordinates?.lat && !coordinates?.lng) return void setStatus('unknown')
    setStatus(undefined)
    return coordinates
  }

  return { isOffered, status, locate }
}
