import { useQueryClient } from '@tanstack/react-query'
import { useMemo } from 'react'
import { useApiQuery } from '@/api-sdk/core'
import { doctorShape, type DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { QueryKeyTag } from '@/api-sdk/es/keys'
import { useEsConfig, type EsConfig } from '../../../config'
import { findDoctor, searchDoctors } from './doctorsIndex'
import { isClinic, mergeDoctorSearchResults } from './merging'
import { SEARCHES_KEY } from './useSearchDoctors'

/** The index holds a clinic once for each of its numbers, so the others are looked for by its name. */
async function loadDoctor(config: EsConfig, doctorId: string) {
  const doctor = await findDoctor(config, doctorId)
  if (!doctor) throw new Error('The network has no such doctor')
  if (!isClinic(doctor) || !doctor.networkName) return doctor
  const namesakes = await searchDoctors(config, {
    searchText: doctor.networkName,
    position: doctor.geoloc ?? undefined,
  })
  const others = namesakes.filter(({ kivoId }) => kivoId !== doctorId)
  return mergeDoctorSearchResults([doctor, ...others])[0] ?? doctor
}

/** A doctor or a clinic by its `kivoId`. One that a search has just shown is there at once. */
export function useDoctor(doctorId: string) {
  const config = useEsConfig()
  const cache = useQueryClient()
  const seen = useMemo(
    () =>
      cache
        .getQueriesData<DoctorSearchResult[]>({ queryKey: SEARCHES_KEY })
        .flatMap(([, results]) => results ?? [])
        .find(({ kivoId }) => kivoId === doctorId),
    [cache, doctorId],
  )
  const { data, error, isFetching, refetch } = useApiQuery(
    [QueryKeyTag.MedicalNetwork, 'useDoctor', doctorId],
    () => loadDoctor(config, doctorId),
    { shape: doctorShape, saved: false, staleTime: 300_000 },
  )
  const doctor = data ?? seen
  return { doctor, isLoading: !doctor && isFetching, error: doctor ? null : error, refetch }
}
