import { useMemo, useRef, useState } from 'react'
import { Logger } from '@/foundation/logger'
import type { SearchParameters } from '@/platform/searchService'
import type { Coordinates } from '@/shared/common-mobile/places/coordinates'
import { algoliaGeoParametersForCoordinates } from '@/shared/common-mobile/search/SearchClient'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useOpticalNetwork } from '../useOpticalNetwork'
import { useHealthProfessionalSearchClient } from './searchClient'
import { orderForMap, searchSubmitted, type HealthProfessionalSearchResult } from './searchResults'

/** The index doesn't know the partners. Any word of a brand finds them, and only as it is written: not a Kris. */
const PARTNERS = 'krys lynx collectif'
const ANY_PARTNER = { optionalWords: PARTNERS, typoTolerance: false }

export interface MapQuestion {
  tag?: string
  searchOpticalNetwork?: boolean
  center?: Coordinates
}

/** The map's two searches. Only that of an area gives the results; of all that are sent, only the last counts. */
export function useMapSearch({ tag = '', searchOpticalNetwork, center }: MapQuestion) {
  const client = useHealthProfessionalSearchClient()
  const { trackEvent } = useTracking()
  const { isPartOfOpticalNetwork } = useOpticalNetwork()
  const [hits, setHits] = useState<HealthProfessionalSearchResult[]>([])
  const [status, setStatus] = useState<'searching' | 'answered' | 'failed'>('searching')
  const [selectedId, select] = useState<string>()
  const last = useRef<{ key: string }>(undefined)

  /** Nothing when the search has failed, or another has followed it. */
  async function send(where: SearchParameters) {
    const asked = (last.current = { key: JSON.stringify(where) })
    const query = searchOpticalNetwork ? PARTNERS : tag
    setStatus('searching')
    const hits = await client
      .searchIndex(query, { hitsPerPage: 40, ...(searchOpticalNetwork && ANY_PARTNER), ...where })
      .catch((error: unknown) => void Logger.info('The search of the map failed', { error }))
    if (asked !== last.current) return undefined
    if (!hits) return void setStatus('failed')
    const found = searchOpticalNetwork
      ? hits.filter(({ displayName }) => isPartOfOpticalNetwork(displayName))
      : hits
    const ordered = orderForMap(found, center)
    trackEvent(searchSubmitted('map', query, found, ordered))
    return ordered
  }

  async function searchArea(insideBoundingBox: number[][], { again = false } = {}) {
    if (!again && JSON.stringify({ insideBoundingBox }) === last.current?.key) return
    const found = await send({ insideBoundingBox })
    if (!found) return
    setHits(found)
    setStatus('answered')
    select((id) => (found.some(({ objectId }) => objectId === id) ? id : found[0]?.objectId))
  }

  return {
    // Results that outlast a failure still give their distance from the place that is shown.
    results: useMemo(() => orderForMap(hits, center), [hits, center]),
    status,
    selectedId,
    select,
    searchArea,
    searchAroundCenter: () => send(algoliaGeoParametersForCoordinates(center)),
  }
}
