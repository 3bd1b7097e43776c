import { datetimeFromString } from '@/foundation/dates'

/** Who never consented has nothing to renew. `minDate` is a flag's metadata, so it may be anything. */
export const isRenewalRequired = (givenAt: string | null | undefined, minDate: unknown) =>
  !!givenAt && typeof minDate === 'string' && datetimeFromString(givenAt) < datetimeFromString(minDate)
