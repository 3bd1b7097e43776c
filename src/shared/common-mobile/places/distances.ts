import CheapRuler from 'cheap-ruler'
import { toMapViewCoordinates, type Coordinates } from './coordinates'

/** It takes the Earth for flat around one latitude, which is exact enough within a country. */
export const rulerAt = (latitude: number) => new CheapRuler(latitude, 'meters')
export type Ruler = ReturnType<typeof rulerAt>

export const getDistanceInM = (
  lng1: number,
  lat1: number,
  lng2: number,
  lat2: number,
  ruler: Ruler = rulerAt(lat1),
) => ruler.distance([lng1, lat1], [lng2, lat2])

export const getDistanceFromCoordinatesInM = (
  from?: Coordinates | null,
  to?: Coordinates | null,
  ruler?: Ruler,
) => (from && to ? getDistanceInM(from.lng, from.lat, to.lng, to.lat, ruler) : undefined)

/** `bearing` is in degrees, clockwise from the north. */
export function getDestination(from: Coordinates, metres: number, bearing: number): Coordinates {
  const [lng, lat] = rulerAt(from.lat).destination([from.lng, from.lat], metres, bearing)
  return { lng, lat }
}

/** The square around a point whose sides are that long. */
export function getMapViewRegionFromCoordinatesAndDistance(center: Coordinates, metres: number) {
  const [longitude, latitude] = rulerAt(center.lat).offset([center.lng, center.lat], metres, metres)
  return {
    ...toMapViewCoordinates(center),
    latitudeDelta: latitude - center.lat,
    longitudeDelta: longitude - center.lng,
  }
}
