import { parsePhoneNumberFromString } from 'libphonenumber-js/max'
import { FRENCH_PLACES } from '@/shared/clinic/phone/frenchPlaces'

/**
 * A number that can be called, as it was typed. It gets its code when only its island knows it without, or when no phone
 * could dial what was typed, such as "+33 (0)6…". Nothing for one that is wrong. A number from elsewhere needs its country's
 * code.
 */
export function callableNumber(typed: string) {
  const place = FRENCH_PLACES.find((one) => parsePhoneNumberFromString(typed, one)?.isValid())
  const canBeDialled = place === 'FR' && /^[0+][\d\s.-]+$/.test(typed.trim())
  return canBeDialled ? typed.trim() : place && parsePhoneNumberFromString(typed, place)?.number
}

/** "+33612345678", also for a mainland number without its code. */
export const internationalNumber = (typed: string) =>
  parsePhoneNumberFromString(callableNumber(typed) ?? '', 'FR')?.number
