import { parsePhoneNumberFromString } from 'libphonenumber-js/max'

/** France, and what lies overseas and writes its numbers in the same way: Guadeloupe, Guyane, Martinique, Réunion, Mayotte. */
const PLACES = ['FR', 'GP', 'GF', 'MQ', 'RE', 'YT'] as const

/**
 * A number that can be called, as it was typed, or with its code when only its island knows it without. Nothing for one
 * that is wrong. A number from elsewhere needs its country's code.
 */
export function callableNumber(typed: string) {
  const place = PLACES.find((one) => parsePhoneNumberFromString(typed, one)?.isValid())
  return place === 'FR' ? typed.trim() : place && parsePhoneNumberFromString(typed, place)?.number
}
