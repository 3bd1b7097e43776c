import { useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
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

export const useDoctorSearchFilters = () =>
  useSelector((state: { doctorSearchFilters: DoctorSearchFilterValues }) => state.doctorSearchFilters)
