import { fitRegion, type MapRegion, type MapSize } from '@/platform/mapRegion'

/** A map, and the pixels on each of its sides that something covers. */
export interface CoveredMap extends MapSize {
  offsetPx: Record<'top' | 'bottom' | 'left' | 'right', number>
}

const getLongitudeAndLatitudeOffsets = (region: MapRegion, { width, height, offsetPx }: CoveredMap) => ({
  top: (region.latitudeDelta * offsetPx.top) / height,
  bottom: (region.latitudeDelta * offsetPx.bottom) / height,
  left: (region.longitudeDelta * offsetPx.left) / width,
  right: (region.longitudeDelta * offsetPx.right) / width,
})

/** What the whole map shows when its uncovered part shows `visible`. */
export function getFullRegionFromVisibleRegion(visible: MapRegion, map: CoveredMap) {
  const { top, bottom, left, right } = getLongitudeAndLatitudeOffsets(visible, map)
  const full = {
    latitude: visible.latitude + (top - bottom) / 2,
    longitude: visible.longitude + (right - left) / 2,
    latitudeDelta: visible.latitudeDelta + top + bottom,
    longitudeDelta: visible.longitudeDelta + left + right,
  }
  return fitRegion(full, map)
}

/** South, west, north, east. They are rounded to about a metre, so that a tremor is no new area. */
export function getVisibleAlgoliaBoundingBoxFromFullRegion(full: MapRegion, map: CoveredMap) {
  const { top, bottom, left, right } = getLongitudeAndLatitudeOffsets(full, map)
  const box = [
    full.latitude - full.latitudeDelta / 2 + bottom,
    full.longitude - full.longitudeDelta / 2 + left,
    full.latitude + full.latitudeDelta / 2 - top,
    full.longitude + full.longitudeDelta / 2 - right,
  ]
  return [box.map((degrees) => Number(degrees.toFixed(5)))]
}
