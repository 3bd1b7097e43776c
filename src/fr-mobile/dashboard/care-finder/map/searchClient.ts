import { useMemo } from 'react'
import { convertObjectKeysToCamelCase, fitShape } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { openSearchIndex, type SearchParameters } from '@/platform/searchService'
import { useFrConfig } from '../../../config'
import { searchResultShape, type HealthProfessionalSearchResult } from './searchResults'

interface Settings {
  ALGOLIA_APP_ID?: string
  ALGOLIA_API_KEY?: string
  ALGOLIA_INDEX: string
}

export function HealthProfessionalSearchClient({ ALGOLIA_APP_ID, ALGOLIA_API_KEY, ALGOLIA_INDEX }: Settings) {
  const index = openSearchIndex({ appId: ALGOLIA_APP_ID, apiKey: ALGOLIA_API_KEY }, ALGOLIA_INDEX)
  return {
    /** Leaves out a hit that can't be read. A failure rejects, with an error that is safe to log. */
    async searchIndex(query: string, parameters: SearchParameters) {
      const answer = await index.search({ ...parameters, query }).catch((error: Error) => {
        // The kit's errors carry the request: what the member looks for, and where they are.
        throw new Error(`The search for professionals failed: ${error.name}`)
      })
      const hits = convertObjectKeysToCamelCase(answer?.hits ?? [])
      const fit = fitShape<HealthProfessionalSearchResult[]>(hits, [searchResultShape])
      if (fit.faults.length) Logger.warn('Some hits of the search can’t be read', { faults: fit.faults })
      if (!fit.fits) throw new Error('The search for professionals gave no readable hit')
      return fit.value
    },
  }
}

/** The client remembers its answers, for as long as the screen lives. */
export function useHealthProfessionalSearchClient() {
  const { ALGOLIA_APP_ID, ALGOLIA_API_KEY, ALGOLIA_HEALTH_PROFESSIONAL_INDEX: ALGOLIA_INDEX } = useFrConfig()
  return useMemo(
    () => HealthProfessionalSearchClient({ ALGOLIA_APP_ID, ALGOLIA_API_KEY, ALGOLIA_INDEX }),
    [ALGOLIA_APP_ID, ALGOLIA_API_KEY, ALGOLIA_INDEX],
  )
}
