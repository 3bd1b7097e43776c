import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import type { IconName } from '@/design-system'
import {
  getHealthProfessionalBookingUrl,
  getHealthProfessionalDisplayName,
  getHealthProfessionalMainPhoneNumber,
} from './professionalRules'

/** Health content names a kind of care by a French word in lower case. Any other tag takes "MapLocation". */
export const healthProfessionalTagToIconMap: Partial<Record<string, IconName>> = {
  ophtalmo: 'Glasses',
  dentiste: 'Tooth',
  pédiatre: 'Stethoscope',
  généraliste: 'Stethoscope',
  'vaccination covid 19': 'Seringe',
}

export const FREE_HEALTH_PROFESSIONALS = ['vaccination covid 19']

/** The teleconsultation partner stands among a member's doctors, but can't be booked like one. */
const PARTNER = 'livi'

export const findHealthProfessionalPlaceOfPracticeFromTag = (
  professional: HealthProfessional,
  lowerCaseTag: string,
) =>
  professional.placeOfPractices.find((place) =>
    place.executantSpecialityLabel?.toLowerCase().includes(lowerCaseTag),
  )

/** The member's first professional of that speciality decides, also when there is no way to reach them. */
export function getFavoriteAndBookableHealthProfessionalFromTag(
  professionals: HealthProfessional[] | undefined,
  tag: string | null | undefined,
) {
  if (!tag) return undefined
  const placeOf = (one: HealthProfessional) =>
    findHealthProfessionalPlaceOfPracticeFromTag(one, tag.toLowerCase())
  const first = professionals?.find((one) => placeOf(one) && one.name?.toLowerCase() !== PARTNER)
  const place = first && placeOf(first)
  const name = getHealthProfessionalDisplayName(first)
  const contact =
    getHealthProfessionalMainPhoneNumber(first, place) || getHealthProfessionalBookingUrl(first, place)
  return first?.id && place && name && contact
    ? { id: first.id, name, placeOfPracticeId: place.id }
    : undefined
}
