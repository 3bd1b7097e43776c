import type { Position } from '@/platform/location'

/** In degrees. */
export interface Coordinates {
  lat: number
  lng: number
}

export const toLatLng = ({ coords }: Position): Coordinates => ({
  lat: coords.latitude,
  lng: coords.longitude,
})

export const toMapViewCoordinates = ({ lat, lng }: Coordinates) => ({ latitude: lat, longitude: lng })
