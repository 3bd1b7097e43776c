import { links } from '@/platform/links'
import { mapsUrl } from '@/platform/mapsApp'
import type { Coordinates } from './coordinates'

// Maps read the label from between brackets, so its own must be encoded too.
const encode = (label: string) => encodeURIComponent(label).replaceAll('(', '%28').replaceAll(')', '%29')

/** Shows a place in the device's maps; a label alone is searched for. False when nothing opens it. */
export const openLocationOnMap = async (at?: Coordinates | null, label?: string | null) =>
  links.open(await mapsUrl(at ? `${at.lat},${at.lng}` : '', encode(label ?? '')))
