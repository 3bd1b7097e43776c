import { withoutAccents } from '@/foundation/strings'

/** Makers come as "opale et fils" or "OPALE_ET_FILS". Capital letters stay as they are: they may be initials. */
export const formatManufacturer = (name: string | null | undefined) =>
  withoutAccents(name ?? '')
    .replace(/['’]/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/\d+/g, ' $& ')
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
    .replace(' Et ', ' & ')
