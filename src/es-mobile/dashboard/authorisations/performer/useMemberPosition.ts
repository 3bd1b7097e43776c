import { useEffect, useState } from 'react'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import {
  checkLocationPermission,
  getAndRequestGeolocationPermissions,
  getCurrentCoordinates,
} from '@/shared/common-mobile/places/position'

/** One search leads to the next, and somebody who has said no isn't asked on each. */
let hasAsked = false

async function readPosition() {
  const mayRead = hasAsked
    ? (await checkLocationPermission()) === 'granted'
    : getAndRequestGeolocationPermissions()
  hasAsked = true
  return (await mayRead) ? getCurrentCoordinates() : undefined
}

/** Nothing until it is known, and for good when the member refuses. */
export function useMemberPosition() {
  const [position, setPosition] = useState<Coordinates>()
  useEffect(() => void readPosition().then(setPosition), [])
  return position
}
