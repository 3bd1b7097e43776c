import { useMemo } from 'react'
import { useGetDoctorsAvailabilitiesQuery, type BookingAvailability } from '@/api-sdk/es/availabilities'
import { useSearchDoctorConfig } from '@/api-sdk/es/medicalNetwork'
import { toIndexFilters } from '../filters/filterRules'
import type { DoctorSearchFilterValues } from '../filters/filtersSlice'
import { findBookableActivity } from '../results/activities'
import { useBookingStartDate } from '../results/bookingStartDate'
import { mergeDoctorsInSameClinic } from '../results/merging'
import type { DoctorWithSlots } from '../results/ordering'
import { useSearchDoctors } from '../results/useSearchDoctors'

const NO_SLOTS: BookingAvailability[] = []

/** The results around the chosen place, each with its slots. Whose slots can't be loaded has none. */
export function useSearchDoctorsWithAvailabilities(filters: DoctorSearchFilterValues) {
  const { data: settings, isInitialLoading } = useSearchDoctorConfig()
  const { startDate, isLoading: isStartLoading } = useBookingStartDate()
  const search = useSearchDoctors({
    enabled: !isInitialLoading,
    position: filters.selectedLocation?.geocode,
    aroundRadius: settings.searchDoctorRadiusKm * 1000,
    maxResults: settings.searchDoctorMaxResults,
    filters: toIndexFilters(filters),
  })
  const merged = useMemo(() => mergeDoctorsInSameClinic(search.data, filters), [search.data, filters])
  // A clinic can't stand for a doctor whose slots are wanted.
  const results = filters.onlineBooking ? search.data : merged

  const activityIds = results.map(
    (result) => findBookableActivity(result, filters.medicalSpecialty?.code)?.id,
  )
  const asked = [...new Set(activityIds.filter(Boolean))]
  const isWaiting = isInitialLoading || isStartLoading || search.isLoading
  const answers = useGetDoctorsAvailabilitiesQuery.many(
    asked.map((activityId) => ({
      activityId,
      startDate,
      numDays: settings.loadAvailabilitiesNumberDays,
      timeout: settings.loadAvailabilitiesTimeoutSeconds,
    })),
    { enabled: !isWaiting },
  )
  const items = results.map((result, index): DoctorWithSlots => [
    result,
    answers[asked.indexOf(activityIds[index])]?.data ?? NO_SLOTS,
  ])

  return {
    items: filters.onlineBooking ? items.filter(([, slots]) => slots.length > 0) : items,
    /** What the list shows with online booking off. */
    merged,
    isLoading: isWaiting || answers.some(({ isFetched }) => !isFetched),
    isError: search.isError,
    refetch: search.refetch,
  }
}
