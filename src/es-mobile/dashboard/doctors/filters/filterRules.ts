/*
 * Holds the rules that read the filter values without changing them: which slots and doctors stay,
 * whether a filter is on, how a place is worded and what the index is asked. Times and online
 * booking aren't in the index query, so they have to be applied to its results afterwards.
 */
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import type { DoctorWithSlots } from '../results/ordering'
import { joinPresent } from '../results/presentation'
import type { DoctorSearchFilterValues, TimeOfDay } from './useDoctorSearchFilters'

export const TIMES_OF_DAY: TimeOfDay[] = ['morning', 'afternoon', 'evening']
export const FILTERABLE_LANGUAGES = ['en', 'fr']

/**
 * Hours are read in the device's time zone: 11:59 is morning, 12:00 to 17:59 afternoon, and 18:00
 * evening.
 */
function timeOfDay(start: Date): TimeOfDay {
  if (start.getHours() < 12) return 'morning'
  return start.getHours() < 18 ? 'afternoon' : 'evening'
}

/** Keeps the slots at those times of day, and who has one. Without times, everything. */
export function filterDoctorByTimeFilters(items: DoctorWithSlots[], times: TimeOfDay[]) {
  if (!times.length) return items
  return items
    .map(([doctor, slots]): DoctorWithSlots => [
      doctor,
      slots.filter(({ start }) => times.includes(timeOfDay(start))),
    ])
    .filter(([, slots]) => slots.length > 0)
}

/**
 * A code comes once for each doctor who has it, so the result can hold duplicates.
 */
export const filterableLanguagesOf = (doctors: DoctorSearchResult[]) =>
  doctors
    .flatMap(({ doctorLanguages }) => doctorLanguages)
    .filter((code) => FILTERABLE_LANGUAGES.includes(code))

/**
 * The dots come on top of `maxLength`: 12 characters with a limit of 10 become 13.
 */
export function placeLabel(place: { label?: string; subLabel?: string }, maxLength: number) {
  const text = joinPresent([place.label, place.subLabel], ' ')
  return text.length > maxLength ? `${text.slice(0, maxLength)}...` : text
}

/**
 * The specialty and the place don't count: they say what is searched for, and clearing the filters
 * keeps them.
 */
export const hasActiveFilters = ({ languages, topRated, time, onlineBooking }: DoctorSearchFilterValues) =>
  languages.length > 0 || topRated || time.length > 0 || onlineBooking

/** What the index is asked, in the list and on the map alike. */
export const toIndexFilters = ({ medicalSpecialty, topRated, languages }: DoctorSearchFilterValues) => ({
  specialties: medicalSpecialty && [medicalSpecialty.code],
  topRated,
  languages,
})
