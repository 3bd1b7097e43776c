/** Makers come as "opale et fils" or "OPALE_ET_FILS". Capital letters stay as they are: they may be initials. */
export const formatManufacturer = (name: string | null | undefined) =>
  (name ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/\d+/g, ' $& ')
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
    .replace(' Et ', ' & ')
