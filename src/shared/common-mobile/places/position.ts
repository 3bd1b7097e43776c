import { deviceLocation, type LocationPermission } from '@/platform/location'
import { toLatLng } from './coordinates'

const TIMEOUT_MS = 5000

/** A device that can't tell is asked all the same. */
export const checkLocationPermission = (): Promise<LocationPermission> =>
  deviceLocation.permission().catch(() => 'denied')

export const canRequestGeolocationPermission = async () => (await checkLocationPermission()) !== 'blocked'

/** Whether the position may be read. The system asks only while it still can. */
export async function getAndRequestGeolocationPermissions() {
  const status = await checkLocationPermission()
  if (status !== 'denied') return status === 'granted'
  return (await deviceLocation.requestPermission().catch(() => 'denied')) === 'granted'
}

/** Nothing when the position can't be read in time. */
export async function getCurrentCoordinates() {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<undefined>(
    (resolve) => (timer = setTimeout(() => resolve(undefined), TIMEOUT_MS)),
  )
  const position = await Promise.race([deviceLocation.read(), tooLate]).catch(() => undefined)
  clearTimeout(timer)
  return position && toLatLng(position)
}
