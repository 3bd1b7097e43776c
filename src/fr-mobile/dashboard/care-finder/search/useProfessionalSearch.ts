import { useEffect, useRef, useState } from 'react'
import { Logger } from '@/foundation/logger'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { algoliaGeoParametersForCoordinates } from '@/shared/common-mobile/search/SearchClient'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useHealthProfessionalSearchClient } from '../map/searchClient'
import { searchSubmitted, type HealthProfessionalSearchResult } from '../map/searchResults'
import { isKnown } from '../places/suggestions'
import { readIfAllowed, useFirstPlace } from '../places/useFirstPlace'

const PAUSE_MS = 300
const PARAMETERS = {
  maxValuesPerFacet: 100,
  hitsPerPage: 20,
  facets: ['*', 'executant_speciality_label'],
}

/** The device's position where that needs no question, else the member's home. */
export function useSearchOrigin() {
  const { place } = useFirstPlace()
  const [position, setPosition] = useState<Coordinates>()
  useEffect(() => void readIfAllowed().then(setPosition), [])
  return isKnown(position) ? position : place?.coordinates
}

interface Answer {
  question?: string
  results: HealthProfessionalSearchResult[]
  hasFailed?: boolean
}

interface Options {
  text: string
  /** Their labels. Who practises any of them is found. */
  specialities: string[]
  origin?: Coordinates
  onResultsChange?(results: HealthProfessionalSearchResult[]): void
}

/** Searches at each pause in typing. A failure keeps the results of the search before. */
export function useProfessionalSearch({ text, specialities, origin, onResultsChange }: Options) {
  const client = useHealthProfessionalSearchClient()
  const { trackEvent } = useTracking()
  const [answer, setAnswer] = useState<Answer>({ results: [] })
  const turns = useRef({ sent: 0, answered: 0 })
  const question = [text, ...specialities].join('\n')

  async function search() {
    const turn = ++turns.current.sent
    const results = await client
      .searchIndex(text, {
        ...PARAMETERS,
        facetFilters: [specialities.map((label) => `executant_speciality_label:${label}`)],
        ...algoliaGeoParametersForCoordinates(origin),
      })
      .catch((error: unknown) => void Logger.info('Failed to query Algolia', { error }))
    // The answer to half a word can come after that to the whole.
    if (turn < turns.current.answered) return
    turns.current.answered = turn
    setAnswer((before) => ({ question, results: results ?? before.results, hasFailed: !results }))
    if (!results) return
    trackEvent(searchSubmitted('list', text, results))
    onResultsChange?.(results)
  }
  useAfterPause(question, PAUSE_MS, () => void search())

  const isSearching = answer.question !== question
  return { results: answer.results, isSearching, hasFailed: !isSearching && answer.hasFailed, retry: search }
}
