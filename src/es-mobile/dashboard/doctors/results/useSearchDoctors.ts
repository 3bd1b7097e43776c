import { useState } from 'react'
import { useApiQuery } from '@/api-sdk/core'
import { doctorShape, type DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { QueryKeyTag } from '@/api-sdk/es/keys'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useEsConfig } from '../../../config'
import { searchDoctors, type DoctorQuestion } from './doctorsIndex'

export const SEARCHES_KEY = [QueryKeyTag.MedicalNetwork, 'useSearchDoctors']

const NONE: DoctorSearchResult[] = []

interface Options extends DoctorQuestion {
  /** False holds the search back. */
  enabled?: boolean
  /** How long the question must stay the same before it is asked. The first is asked at once. */
  pauseMs?: number
}

/** Each question has its own entry in the cache, so a late answer never replaces a newer one. */
export function useSearchDoctors({ enabled = true, pauseMs = 300, ...question }: Options) {
  const config = useEsConfig()
  const wanted = enabled ? JSON.stringify(question) : undefined
  const [asked, ask] = useState(wanted)
  if (asked !== wanted && !(asked && wanted && pauseMs)) ask(wanted)
  useAfterPause(wanted, pauseMs, ask)

  const search = useApiQuery([...SEARCHES_KEY, asked], () => searchDoctors(config, JSON.parse(asked!)), {
    shape: [doctorShape],
    enabled: !!asked,
    saved: false,
    gcTime: 300_000,
  })
  const [last, keep] = useState(search.data)
  if (search.data && search.data !== last) keep(search.data)

  const isLoading = asked !== wanted || (!search.data && search.isFetching)
  return {
    /** The results of the last search that succeeded. */
    data: search.data ?? last ?? NONE,
    isLoading,
    /** The present question has no answer. A failed refresh doesn't count. */
    isError: !isLoading && !search.data && search.isError,
    refetch: search.refetch,
  }
}
