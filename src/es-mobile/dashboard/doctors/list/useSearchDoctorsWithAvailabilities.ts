/*
 * Searches in steps that wait for one another: the config gives the radius and the limit, the
 * index gives the results, and then the slots are asked for, once per bookable activity. The
 * answers are matched to the results by activity id. `isLoading`, `isError` and `refetch` speak
 * for all of these queries together.
 */
import { useMemo } from 'react'
import { useGetDoctorsAvailabilitiesQuery, type BookingAvailability } from '@/api-sdk/es/availabilities'
import { useSearchDoctorConfig } from '@/api-sdk/es/medicalNetwork'
import { toIndexFilters } from '../filters/filterRules'
import type { DoctorSearchFilterValues } from '../filters/useDoctorSearchFilters'
import { findBookableActivity } from '../results/activities'
import { useBookingStartDate } from '../results/bookingStartDate'
import { mergeDoctorsInSameClinic } from '../results/merging'
import type { DoctorWithSlots } from '../results/ordering'
import { useSearchDoctors } from '../results/useSearchDoctors'

/**
 * One shared array, so that a card without slots gets the same prop at every render and `memo` can
 * skip it.
 */
const NO_SLOTS: BookingAvailability[] = []

/** The results around the chosen place, each with its slots. Whose slots can't be loaded has none. */
export function useSearchDoctorsWithAvailabilities(filters: DoctorSearchFilterValues) {
  const { data: settings, isInitialLoading } = useSearchDoctorConfig()
  const start = useBookingStartDate()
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

  // Keeps one entry per result, undefined where nothing can be booked, because `items` below reads
  // it by the same index.
  const activityIds = results.map(
    (result) => findBookableActivity(result, filters.medicalSpecialty?.code)?.id,
  )
  // Results that share an activity share a request: ['a', undefined, 'a'] asks for 'a' alone, and
  // both results read answer 0. For the undefined one `indexOf` gives -1, which finds no answer
  // and ends in `NO_SLOTS`.
  const asked = [...new Set(activityIds.filter(Boolean))]
  const isWaiting = isInitialLoading || start.isLoading || search.isLoading
  const answers = useGetDoctorsAvailabilitiesQuery.many(
    asked.map((activityId) => ({
      activityId,
      startDate: start.startDate,
      numDays: settings.loadAvailabilitiesNumberDays,
      timeout: settings.loadAvailabilitiesTimeoutSeconds,
    })),
    { enabled: !isWaiting && start.isKnown },
  )
  const items = results.map((result, index): DoctorWithSlots => [
    result,
    answers[asked.indexOf(activityIds[index])]?.data ?? NO_SLOTS,
  ])

  const shown = filters.onlineBooking ? items.filter(([, slots]) => slots.length > 0) : items
  // Without a known start date no slots are asked for, so the start date itself is what is missing
  // and has to be loaded again.
  const missing = start.isKnown ? answers.filter(({ data }) => !data) : [start]

  return {
    items: shown,
    /** What the list shows with online booking off. */
    merged,
    isLoading: isWaiting || (start.isKnown && answers.some(({ isFetched }) => !isFetched)),
    /** That nobody has a free slot can be said only once all have answered. */
    isError: search.isError || (results.length > 0 && !shown.length && missing.length > 0),
    // A failed search is repeated alone, since the slots to ask for depend on its results.
    refetch: () => Promise.all((search.isError ? [search] : missing).map(({ refetch }) => refetch())),
  }
}
