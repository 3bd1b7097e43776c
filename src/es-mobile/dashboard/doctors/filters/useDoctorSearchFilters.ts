import { useMemo, useSyncExternalStore } from 'react'
import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'
import { isUrgentCare } from '../specialties/specialties'

export type TimeOfDay = 'morning' | 'afternoon' | 'evening'

export interface DoctorSearchFilterValues {
  medicalSpecialty?: SpecialtyTag
  /** The member's own position has no name: nobody else could tell where it is. */
  selectedLocation?: { label?: string; subLabel?: string; geocode: Coordinates }
  onlineBooking: boolean
  /** In the order chosen. It is empty while online booking is off. */
  time: TimeOfDay[]
  topRated: boolean
  languages: string[]
}

export const NO_FILTERS: DoctorSearchFilterValues = {
  onlineBooking: false,
  time: [],
  topRated: false,
  languages: [],
}

/** They aren't saved, and go at sign-out: they tell where somebody is and what care they look for. */
const filters = observable(NO_FILTERS)
export const forgetFilters = () => filters.set(NO_FILTERS)
onSignOut(forgetFilters)

/** The fields that aren't named stay. */
export const setFilters = (fields: Partial<DoctorSearchFilterValues>) =>
  filters.set({ ...filters.get(), ...fields })

export const setFilterMedicalSpecialty = (medicalSpecialty?: SpecialtyTag) => setFilters({ medicalSpecialty })

/** A member's start: online booking on, and nothing else. */
export const resetFilters = () => filters.set({ ...NO_FILTERS, onlineBooking: true })

export function useDoctorSearchFilters() {
  const chosen = useSyncExternalStore(filters.subscribe, filters.get)
  // Nobody books an emergency room: with online booking on, the search would hide them all.
  return useMemo(
    () => (isUrgentCare(chosen.medicalSpecialty) ? { ...chosen, onlineBooking: false, time: [] } : chosen),
    [chosen],
  )
}
