/*
 * Turns a centre and a radius in metres into the region that a map shows.
 */
import type { MapRegion, MapSize } from '@/platform/mapRegion'
import { toMapViewCoordinates, type Coordinates } from '@/shared/common-mobile/places/coordinates'

export const MADRID: Coordinates = { lat: 40.4185799, lng: -3.7051261 }

const DEGREES_PER_METRE = 0.00000904371732957115

/** The circle fills the window's height. */
export function buildRegionFromCoordinatesAndRadius(
  center: Coordinates,
  metres: number,
  window: MapSize,
): MapRegion {
  // A radius of 1000 metres gives about 0.0181 degrees; a window 400 wide and 800 high then gets
  // half of that as its longitude delta.
  const latitudeDelta = 2 * metres * DEGREES_PER_METRE
  return {
    ...toMapViewCoordinates(center),
    latitudeDelta,
    longitudeDelta: (latitudeDelta * window.width) / window.height,
  }
}
