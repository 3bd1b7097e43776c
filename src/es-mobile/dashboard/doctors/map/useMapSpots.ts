import { useEffect, useMemo } from 'react'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { usePostSearchResultsAnalyticsMutation } from '@/api-sdk/es/medicalNetwork'
import type { MapRegion } from '@/platform/mapRegion'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { toIndexFilters } from '../filters/filterRules'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { mergeDoctorsInSameClinic } from '../results/merging'
import { useSearchDoctors } from '../results/useSearchDoctors'

/** The results at one point share a marker: otherwise only the topmost could be pressed. */
export interface Spot {
  id: string
  geoloc: Coordinates
  results: [DoctorSearchResult, ...DoctorSearchResult[]]
}

function toSpots(results: DoctorSearchResult[]) {
  const spots = new Map<string, Spot>()
  for (const result of results) {
    const { geoloc } = result
    if (!geoloc) continue
    const id = `${geoloc.lat} ${geoloc.lng}`
    const spot = spots.get(id)
    if (spot) spot.results.push(result)
    else spots.set(id, { id, geoloc, results: [result] })
  }
  return [...spots.values()]
}

/** Searches the part of the map that shows, and reports what a member has found. */
export function useMapSpots(region: MapRegion) {
  const filters = useDoctorSearchFilters()
  const { onlineBooking } = filters
  const { data, isLoading, isError, refetch } = useSearchDoctors({
    region,
    maxResults: 150,
    filters: { ...toIndexFilters(filters), onlineBooking },
  })

  const { isLoggedIn } = useIsLoggedIn()
  const { mutate: report } = usePostSearchResultsAnalyticsMutation()
  useEffect(() => {
    if (isLoggedIn && !isLoading && !isError) report(data)
  }, [isLoggedIn, isLoading, isError, data, report])

  // Merging would drop every doctor who can be booked, in favour of a clinic that can't.
  const spots = useMemo(
    () => toSpots(onlineBooking ? data : mergeDoctorsInSameClinic(data, filters)),
    [data, onlineBooking, filters],
  )
  return { spots, isLoading, isError, refetch }
}
