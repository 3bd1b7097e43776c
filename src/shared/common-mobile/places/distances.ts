import CheapRuler from 'cheap-ruler'
import { toMapViewCoordinates, type Coordinates } from './coordinates'

/** It takes the Earth for flat around one latitude, which is exact enough within a country. */
const rulerAt = (latitude: number) => new CheapRuler(latitude, 'meters')

export const getDistanceInM = (lng1: number, lat1: number, lng2: number, lat2: number) =>
  rulerAt(lat1).distance([lng1, lat1], [lng2, lat2])

export const getDistanceFromCoordinatesInM = (from?: Coordinates | null, to?: Coordinates | null) =>
  from && to ? getDistanceInM(from.lng, from.lat, to.lng, to.lat) : undefined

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
