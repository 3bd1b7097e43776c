import type { CountryCode } from 'libphonenumber-js/max'

/**
 * France, and what lies overseas and writes its numbers in the same way, but has calling codes of its own: Guadeloupe,
 * Guyane, Martinique, Réunion, Mayotte.
 */
export const FRENCH_PLACES: readonly CountryCode[] = ['FR', 'GP', 'GF', 'MQ', 'RE', 'YT']
