/*
 * Picks a starting place from the member's saved locations and falls back on the device's
 * coordinates. The device is read only once the saved locations have finished loading and offer
 * nothing, and only if the permission has already been granted. A caller waits while isLoading is
 * true; after that, a missing place means that neither source gave one.
 */
import { useEffect, useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useMapLocationsQuery } from '@/api-sdk/fr/profile/mapLocations'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { checkLocationPermission, getCurrentCoordinates } from '@/shared/common-mobile/places/position'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import { useT } from '../../../typed'
import { getAroundMeLocationSuggestion, getHomeAndWorkLocationSuggestions, isKnown } from './suggestions'

export const readIfAllowed = async () =>
  (await checkLocationPermission()) === 'granted' ? getCurrentCoordinates() : undefined

/** Where a search starts: at home, else at work, else at the device's position if that needs no question. */
export function useFirstPlace(): { isLoading: boolean; place?: LocationSuggestion } {
  const t = useT()
  const { data, isLoading } = useMapLocationsQuery(useCurrentUserId())
  const [own] = getHomeAndWorkLocationSuggestions(data, t)
  const needsDevice = !own && !isLoading
  // The wrapping object tells "not read yet" (undefined) from "read, but no coordinates" ({
  // coordinates: undefined }). With bare coordinates, a missing permission would look like a
  // reading still under way, and isLoading would stay true.
  const [device, setDevice] = useState<{ coordinates?: Coordinates }>()

  useEffect(() => {
    if (needsDevice && !device) void readIfAllowed().then((coordinates) => setDevice({ coordinates }))
  }, [needsDevice, device])

  if (own) return { isLoading: false, place: own }
  const coordinates = device?.coordinates
  return {
    isLoading: !device,
    place: isKnown(coordinates) ? { ...getAroundMeLocationSuggestion(t), coordinates } : undefined,
  }
}
