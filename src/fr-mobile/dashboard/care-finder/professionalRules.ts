/*
 * Derives what is shown of a professional from their record: name, emoji, phone numbers, booking
 * address and tracking fields. Most of it depends on one place of practice, so those functions
 * take a selector and resolve it through the same lookup. When the lookup finds no place, they go
 * on with the professional's own data or leave fields undefined instead of failing.
 */
import type { HealthProfessional, PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { formatPhoneNumberWithCountryCode } from '../../identity/masks'
import { getPlaceOfPracticeEmoji } from './placeRules'
import { capitalizeProperNoun } from './properNouns'

type Professional = HealthProfessional | null

/** One of a professional's places: by its id, its record or a test. Without any, the first. */
export type PlaceSelector =
  string | Pick<PlaceOfPractice, 'id'> | ((place: PlaceOfPractice) => boolean) | null

/**
 * Only a missing or empty selector means the first place. One that matches nothing gives
 * undefined, with no fallback to the first, so that callers don't show the details of another
 * place.
 */
export function getHealthProfessionalPlaceOfPractice(professional?: Professional, selector?: PlaceSelector) {
  const places = professional?.placeOfPractices ?? []
  if (!selector) return places[0]
  if (typeof selector === 'function') return places.find(selector)
  return places.find(({ id }) => id === (typeof selector === 'string' ? selector : selector.id))
}

/**
 * The prefix is matched after capitalizing and needs a following space: 'LBM DU PORT' becomes 'Lbm
 * Du Port', then 'Labo Du Port', while 'LABORATOIRE' alone stays 'Laboratoire'. An empty result
 * turns into undefined.
 */
export const getHealthProfessionalDisplayName = (professional?: Pick<HealthProfessional, 'name'> | null) =>
  capitalizeProperNoun(professional?.name).replace(/^(Labm|Lbm|Lmb|Laboratoire) /, 'Labo ') || undefined

const ANYBODY = '👤'
const HEALTH_WORKERS: Partial<Record<string, string>> = { M: '👨\u200d⚕\ufe0f', F: '👩\u200d⚕\ufe0f' }

/**
 * A tombstone outranks everything, then comes the emoji of the place, then the gender. A gender
 * that is absent or not listed ends at the neutral figure.
 */
export function getHealthProfessionalEmoji(professional?: Professional, selector?: PlaceSelector) {
  if (professional?.isTombstoned) return ANYBODY
  const place = getHealthProfessionalPlaceOfPractice(professional, selector)
  return getPlaceOfPracticeEmoji(place) ?? HEALTH_WORKERS[professional?.gender ?? ''] ?? ANYBODY
}

export const getHealthProfessionalBookingUrl = (professional?: Professional, selector?: PlaceSelector) =>
  getHealthProfessionalPlaceOfPractice(professional, selector)?.bookingUrl

/** The professional's own numbers come before those of the place. */
export function getHealthProfessionalPhoneNumbers(
  professional?: Professional,
  selector?: PlaceSelector,
  withCountryCode = false,
  withAdditionalNumbers = true,
) {
  const place = getHealthProfessionalPlaceOfPractice(professional, selector)
  const own = withAdditionalNumbers ? professional?.additionalPhoneNumbers : undefined
  const numbers = [...(own ?? []), ...(place?.phoneNumbers ?? [])]
  // The prefix depends on the place's postal code, so without one the numbers stay as stored. A
  // number the formatter gives nothing for is kept as it was rather than lost.
  if (!withCountryCode || !place?.postalCode) return numbers
  return numbers.map((number) => formatPhoneNumberWithCountryCode(number, place.postalCode) ?? number)
}

export const getHealthProfessionalMainPhoneNumber = (
  ...asked: Parameters<typeof getHealthProfessionalPhoneNumbers>
) => getHealthProfessionalPhoneNumbers(...asked)[0]

export function getHealthProfessionalTrackingDetails(
  professional: HealthProfessional,
  selector?: PlaceSelector,
) {
  const place = getHealthProfessionalPlaceOfPractice(professional, selector)
  return {
    health_professional_id: professional.id,
    specialty: place?.executantSpecialityLabel,
    sector: place?.sector,
    optam: place?.optam,
  }
}

/**
 * A Set keeps the first occurrence, so the order of the lists decides: [desk, own] followed by
 * [own] gives [desk, own]. Missing lists count as empty, and empty strings are dropped.
 */
const eachOnce = (...lists: (string[] | undefined)[]) =>
  [...new Set(lists.flatMap((list) => list ?? []))].filter(Boolean)

/** What the member is offered at one place: its own contacts come before the professional's. */
export const getContacts = (professional?: Professional, place?: PlaceOfPractice) => ({
  phoneNumbers: eachOnce(place?.phoneNumbers, professional?.additionalPhoneNumbers),
  emails: eachOnce(place?.emails, professional?.additionalEmails),
})

/** The address comes from outside registers: anything but a web page counts as none. */
export const getWebBookingUrl = (place?: PlaceOfPractice) =>
  /^https?:\/\/\S/i.test(place?.bookingUrl ?? '') ? place?.bookingUrl : undefined
