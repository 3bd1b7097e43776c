import { useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import { isUrgentCare } from '../specialties/specialties'
import { doctorSearchFilters, type DoctorSearchFilterValues } from './filtersSlice'

const { change, reset } = doctorSearchFilters.actions

/** The functions never change, and their caller isn't drawn again when a filter does. */
export function useChangeFilters() {
  const dispatch = useDispatch()
  return useMemo(
    () => ({
      /** The fields that aren't named stay. */
      setFilters: (fields: Partial<DoctorSearchFilterValues>) => void dispatch(change(fields)),
      setFilterMedicalSpecialty: (medicalSpecialty?: SpecialtyTag) =>
        void dispatch(change({ medicalSpecialty })),
      /** A member's start: online booking on, and nothing else. */
      resetFilters: () => void dispatch(reset()),
    }),
    [dispatch],
  )
}

export function useDoctorSearchFilters() {
  const chosen = useSelector(
    (state: { doctorSearchFilters: DoctorSearchFilterValues }) => state.doctorSearchFilters,
  )
  // Nobody books an emergency room: with online booking on, the search would hide them all.
  return useMemo(
    () => (isUrgentCare(chosen.medicalSpecialty) ? { ...chosen, onlineBooking: false, time: [] } : chosen),
    [chosen],
  )
}
