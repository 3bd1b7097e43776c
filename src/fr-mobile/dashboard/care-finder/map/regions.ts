import type { MapRegion } from '@/platform/mapRegion'
import { toMapViewCoordinates, type Coordinates } from '@/shared/common-mobile/places/coordinates'
import {
  getDistanceInM,
  getMapViewRegionFromCoordinatesAndDistance,
} from '@/shared/common-mobile/places/distances'

const FRANCE = { latitude: 46.6, longitude: 2.4, latitudeDelta: 10, longitudeDelta: 14 }
const NEARBY_METRES = 1200

/** What the member sees first. */
export const regionAround = (center?: Coordinates): MapRegion =>
  center ? { ...toMapViewCoordinates(center), latitudeDelta: 0.035, longitudeDelta: 0.001 } : FRANCE

/** A wider region, when the first result lies too far for the first one. */
export const regionReaching = (center?: Coordinates, metres = 0) =>
  center && metres > NEARBY_METRES
    ? getMapViewRegionFromCoordinatesAndDistance(center, 2.2 * metres)
    : undefined

/** A quarter of an hour at 15 km/h or at 4 km/h: the larger circle that the region is wide enough for. */
export function circleFor({ latitude, longitude, longitudeDelta }: MapRegion) {
  const width = getDistanceInM(longitude, latitude, longitude + longitudeDelta, latitude)
  if (width >= 7500) return { mode: 'driving', radius: 3750 } as const
  return width >= 2000 ? ({ mode: 'walking', radius: 1000 } as const) : undefined
}
