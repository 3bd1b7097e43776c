import type { MapsUrl } from './mapsApp'

export const mapsUrl: MapsUrl = async (position, label) =>
  `https://www.google.com/maps/search/?api=1&query=${position || label}`
