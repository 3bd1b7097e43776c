import { Linking, Platform } from 'react-native'

/** The address that shows a place in the device's maps. `position` is "lat,lng"; `label` is encoded. Either may be empty. */
export type MapsUrl = (position: string, label: string) => Promise<string>

const queryOf = (values: Record<string, string>) =>
  Object.entries(values)
    .filter(([, value]) => value)
    .map(([key, value], index) => `${index ? '&' : '?'}${key}=${value}`)
    .join('')

export const mapsUrl: MapsUrl = async (position, label) => {
  const q = position && label ? `${position}(${label})` : position || label
  if (Platform.OS === 'android') return `geo:${position || '0,0'}${queryOf({ q })}`
  // iOS only answers for a scheme that app.config.js declares.
  const hasGoogleMaps = await Linking.canOpenURL('comgooglemaps://').catch(() => false)
  return hasGoogleMaps
    ? `comgooglemaps://${queryOf({ center: position, q })}`
    : `https://maps.apple.com/${queryOf({ ll: position, q: label })}`
}
