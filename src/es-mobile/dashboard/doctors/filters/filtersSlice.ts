import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'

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

/** It isn't saved, and goes at sign-out: it tells where somebody is and what care they look for. */
export const doctorSearchFilters = createSlice({
  name: 'doctorSearchFilters',
  initialState: NO_FILTERS,
  reducers: {
    change: (filters, { payload }: PayloadAction<Partial<DoctorSearchFilterValues>>) => ({
      ...filters,
      ...payload,
    }),
    reset: () => ({ ...NO_FILTERS, onlineBooking: true }),
  },
})
