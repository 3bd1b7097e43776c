import { openSearchIndex, type Hit, type SearchApplication } from '@/platform/searchService'
import { Logger } from '@/foundation/logger'
import type { Coordinates } from '../places/coordinates'

interface SetUp<Fields, Item> extends SearchApplication {
  indexName: string
  mapItem: (hit: Hit<Fields>) => Item
  /** The nearest come first. */
  useGeo?: boolean
}

/** A zero stands for a position that isn't known: the service then goes by the address of the request. */
export const algoliaGeoParametersForCoordinates = (coordinates?: Coordinates) => ({
  aroundRadius: 'all' as const,
  ...(coordinates?.lat && coordinates.lng
    ? { aroundLatLng: `${coordinates.lat}, ${coordinates.lng}` }
    : { aroundLatLngViaIP: true }),
})

/** Make it once and keep it: it remembers the answers that it has had. */
export function SearchClient<Fields, Item>({
  indexName,
  mapItem,
  useGeo,
  ...application
}: SetUp<Fields, Item>) {
  const index = openSearchIndex<Fields>(application, indexName)
  let position: Coordinates | undefined

  return {
    /** Null when the search has failed; `onResults` isn't called then. */
    async search(
      query: string,
      filters?: string,
      onResults?: (items: Item[]) => void,
      page?: number | null,
      restrictSearchableAttributes?: string[],
    ) {
      const place = useGeo ? algoliaGeoParametersForCoordinates(position) : {}
      const answer = await index
        .search({ query, hitsPerPage: 50, page: page ?? 0, filters, restrictSearchableAttributes, ...place })
        // The kit's errors carry the request, and what somebody looks for can tell of their health.
        .catch((error: Error) => void Logger.debug(`${error.name}: ${error.message}`))
      if (!answer) {
        Logger.debug('Failed to search Algolia.')
        return null
      }
      const items = (answer.hits ?? []).map((hit) => mapItem(hit))
      onResults?.(items)
      return items
    },
    updateCoordinates(coordinates: Coordinates) {
      position = coordinates
    },
    clearCache: index.clearCache,
  }
}
