/*
 * Builds the client that searches the hospitals index named in the config, and turns its records
 * into the hits that the flow stores.
 */
import { useMemo } from 'react'
import type { Hit } from '@/platform/searchService'
import { SearchClient } from '@/shared/common-mobile/search/SearchClient'
import { useBeConfig } from '../../../config'

interface HospitalRecord {
  /** The index spells it so. */
  hopital_id: number
  site_name: string
  postal_code?: string | null
  city?: string | null
}

/**
 * The id is that of the index record and keys the rows; hospitalId is the one sent with the
 * declaration.
 */
const toHit = (record: Hit<HospitalRecord>) => ({
  id: record.objectID,
  hospitalId: record.hopital_id,
  siteName: record.site_name,
  postalCode: record.postal_code,
  city: record.city,
})
export type HospitalSearchHit = ReturnType<typeof toHit>

export function useHospitalSearchClient() {
  const { ALGOLIA_APP_ID: appId, ALGOLIA_API_KEY: apiKey, ALGOLIA_HOSPITALS_INDEX: indexName } = useBeConfig()
  // The client stays the same between renders until a config value changes.
  return useMemo(() => SearchClient({ appId, apiKey, indexName, mapItem: toHit }), [appId, apiKey, indexName])
}
