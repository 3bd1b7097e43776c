import { splitGraphemes } from 'unicode-segmenter/grapheme'
import {
  EXECUTANT_SPECIALITY_COVID_19_LAB_ID,
  EXECUTANT_SPECIALITY_DENTIST_IDS,
  EXECUTANT_SPECIALITY_LAB_ID,
  EXECUTANT_SPECIALITY_OPTICIAN_ID,
  EXECUTANT_SPECIALITY_PHARMACY_ID,
  HEALTH_PROFESSIONAL_SECTORS,
} from '@/api-sdk/fr/enums/healthProfessionals'
import type { PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import { capitalizeProperNoun } from './properNouns'

type Place = PlaceOfPractice | null

const practises =
  (...specialityIds: string[]) =>
  (place?: Place) =>
    specialityIds.some((id) => id === place?.executantSpecialityId)

export const isPlaceOfPracticeALaboratory = practises(EXECUTANT_SPECIALITY_LAB_ID)
export const isPlaceOfPracticeACovid19Laboratory = practises(EXECUTANT_SPECIALITY_COVID_19_LAB_ID)
export const isPlaceOfPracticeAPharmacy = practises(EXECUTANT_SPECIALITY_PHARMACY_ID)
export const isPlaceOfPracticeAnOptician = practises(EXECUTANT_SPECIALITY_OPTICIAN_ID)
export const isPlaceOfPracticeADentist = practises(...EXECUTANT_SPECIALITY_DENTIST_IDS)

export const isPlaceOfPracticeOptamOrSector1 = (place?: Place) =>
  place ? place.sector === HEALTH_PROFESSIONAL_SECTORS.sector_1 || !!place.optam : undefined

export function getPlaceOfPracticeEmoji(place?: Place): string | undefined {
  const [first] = splitGraphemes(place?.emoji ?? '')
  return first
}

export const getPlaceOfPracticeProfession = (place?: Place) =>
  capitalizeProperNoun(place?.executantSpecialityLabel) || undefined

export const getPlaceOfPracticeCity = (place?: Place) => capitalizeProperNoun(place?.city) || undefined

const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' ') || undefined

export function getPlaceOfPracticeCityWithPostalCode(place?: Place, order: 'before' | 'after' = 'before') {
  const city = getPlaceOfPracticeCity(place)
  return order === 'before' ? joined(place?.postalCode, city) : joined(city, place?.postalCode)
}

export const getPlaceOfPracticeAddress = (place?: Place) =>
  joined(place?.street, getPlaceOfPracticeCityWithPostalCode(place))
