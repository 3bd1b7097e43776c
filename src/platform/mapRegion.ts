export interface MapPoint {
  latitude: number
  longitude: number
}

/** A centre and its spans, in degrees. */
export interface MapRegion extends MapPoint {
  latitudeDelta: number
  longitudeDelta: number
}

export interface MapSize {
  width: number
  height: number
}

/** What a map of that size shows when it is sent to a region: one span grows, since a map is never stretched. */
export function fitRegion(region: MapRegion, { width, height }: MapSize): MapRegion {
  const ratio = width / height / Math.cos((region.latitude * Math.PI) / 180)
  const latitudeDelta = Math.max(region.latitudeDelta, region.longitudeDelta / ratio)
  return { ...region, latitudeDelta, longitudeDelta: latitudeDelta * ratio }
}

const within = (limit: number, value: number) => Math.max(-limit, Math.min(limit, value))

/** A factor above 1 shows more, from a street up to a continent. */
export function scaleRegion(region: MapRegion, factor: number): MapRegion {
  const scale = Math.max(0.001, Math.min(60, region.latitudeDelta * factor)) / region.latitudeDelta
  return {
    ...region,
    latitudeDelta: region.latitudeDelta * scale,
    longitudeDelta: region.longitudeDelta * scale,
  }
}

/** Moves by parts of the region's own spans. */
export const shiftRegion = (region: MapRegion, east: number, north: number): MapRegion => ({
  ...region,
  latitude: within(60, region.latitude + north * region.latitudeDelta),
  longitude: within(180, region.longitude + east * region.longitudeDelta),
})
