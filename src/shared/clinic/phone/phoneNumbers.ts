// The full metadata: the smaller ones judge by length alone, and would take Réunion's 0692 for a mainland number.
import {
  AsYouType,
  getCountries,
  getCountryCallingCode,
  isValidPhoneNumber,
  parsePhoneNumberFromString,
  type CountryCode,
} from 'libphonenumber-js/max'
import type { Language } from '@/foundation/texts'
import countryNames from './countryNames.json'
import { FRENCH_PLACES } from './frenchPlaces'

/** Whoever lives on an island of France writes their number without its code, and needn't choose the island first. */
function placeOf(typed: string, chosen: CountryCode) {
  if (!FRENCH_PLACES.includes(chosen)) return chosen
  return [chosen, ...FRENCH_PLACES].find((place) => isValidPhoneNumber(typed, place)) ?? chosen
}

/** The international form ("+33612345678") of what was typed, and its country: a typed prefix beats the chosen one. */
export function readPhoneNumber(typed: string, chosen: CountryCode) {
  const place = placeOf(typed, chosen)
  const reader = new AsYouType(place)
  reader.input(typed)
  const country = (reader.isInternational() && reader.getCountry()) || place
  return { phone: reader.getNumber()?.number ?? typed.trim(), country }
}

/** For a call from another country too. What isn't a number of `home`, such as a short one, stays as it is written. */
export function numberFromAnywhere(written: string, home: CountryCode) {
  const { phone } = readPhoneNumber(written, home)
  return isValidPhoneNumber(phone) ? phone : written
}

/** A known number as its own country writes it: what `readPhoneNumber` would have read it from. */
export function writePhoneNumber(phone: string | null | undefined, usual: CountryCode) {
  const known = phone ? parsePhoneNumberFromString(phone, usual) : undefined
  return { typed: known?.formatNational() ?? phone ?? '', country: known?.country ?? usual }
}

/** The names are Unicode's, kept in a file since `Intl` has none on phones. No flags: many systems lack them. */
export const countryChoices = (language: Language) =>
  getCountries()
    .map((value) => {
      const prefix = `+${getCountryCallingCode(value)}`
      return { value, label: `${countryNames[value][language]} ${prefix}`, activeLabel: `${value} ${prefix}` }
    })
    .sort((a, b) => a.label.localeCompare(b.label, language))
