import { useApiQuery } from '@/api-sdk/core'
import type { CareAct, CareActRecord } from '@/api-sdk/es/authorizations'
import { SearchClient } from '@/shared/common-mobile/search/SearchClient'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useEsConfig, type EsConfig } from '../../../config'

const mapAlgoliaItem = (hit: CareActRecord): CareAct => ({
  kivoId: hit.objectID,
  service: hit.service ?? '',
  emoji: hit.emoji ?? '',
  specialty: hit.specialty ?? '',
  scope: hit.scope ?? '',
  requiresMedicalReport: !!hit.requires_medical_report,
  // Nobody is told that they need none unless the index says so.
  needsAuthorization: hit.needs_authorization !== false,
  needsPrescription: !!hit.needs_prescription,
})

const CareActSearchClient = (config: EsConfig) =>
  SearchClient<CareActRecord, CareAct>({
    appId: config.ALGOLIA_APP_ID,
    apiKey: config.ALGOLIA_API_KEY,
    indexName: config.ALGOLIA_CARE_ACTS_INDEX,
    mapItem: mapAlgoliaItem,
  })

/** Each text has its own entry in the cache, so a late answer never replaces a newer one. The empty text gives the frequent acts. */
export function useCareActSearch(text: string) {
  const config = useEsConfig()
  const { trackEvent } = useTracking()
  const track = (name: string) =>
    text && trackEvent({ name, properties: { name: 'authorization_care_act', text } })

  async function search() {
    track('search_submitted')
    const careActs = await CareActSearchClient(config).search(text)
    if (!careActs?.length) track('search_no_result_returned')
    if (!careActs) throw new Error('The search for care acts failed')
    return careActs
  }

  return useApiQuery(['careActs', text], search, {
    shape: [
      {
        kivoId: 'string',
        service: 'string',
        emoji: 'string',
        specialty: 'string',
        scope: 'string',
        requiresMedicalReport: 'boolean',
        needsAuthorization: 'boolean',
        needsPrescription: 'boolean',
      },
    ],
    saved: false,
    retry: false,
    gcTime: 300_000,
  })
}
