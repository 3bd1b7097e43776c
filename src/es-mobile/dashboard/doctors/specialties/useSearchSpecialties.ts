import { useState } from 'react'
import { useApiQuery } from '@/api-sdk/core'
import { QueryKeyTag } from '@/api-sdk/es/keys'
import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'
import { openSearchIndex, type SearchParameters } from '@/platform/searchService'
import { useEsConfig } from '../../../config'

interface SpecialtyRecord {
  name: string
  en_translation?: string | null
  emoji?: string | null
}

type Specialty = SpecialtyTag & Pick<SpecialtyRecord, 'emoji'>

function useSpecialtiesQuery(parameters: SearchParameters, enabled = true) {
  const { ALGOLIA_APP_ID: appId, ALGOLIA_API_KEY: apiKey, ALGOLIA_SPECIALTIES_INDEX } = useEsConfig()
  const language = useLanguage()

  async function search(): Promise<Specialty[]> {
    const answer = await openSearchIndex<SpecialtyRecord>({ appId, apiKey }, ALGOLIA_SPECIALTIES_INDEX)
      .search(parameters)
      .catch(({ name }: Error) => {
        // The kit's errors carry the request, and so what the member looks for.
        const error = new Error(`The search for specialties failed: ${name}`)
        Logger.error('Error - Search specialties', { error })
        throw error
      })
    return (answer?.hits ?? []).map(({ objectID: code, name, en_translation, emoji }) => ({
      code,
      name: language === 'es' ? name : (en_translation ?? name),
      emoji,
    }))
  }

  return useApiQuery(
    [QueryKeyTag.MedicalNetwork, 'specialties', language, JSON.stringify(parameters)],
    search,
    {
      shape: [{ code: 'string', name: 'string' }],
      saved: false,
      gcTime: 300_000,
      enabled,
    },
  )
}

/** Keeps the last results while the next are on their way. The dental network's specialties are left out. */
export function useSearchSpecialties({ searchText }: { searchText: string }) {
  const { data, isError, isFetching, refetch } = useSpecialtiesQuery({
    query: searchText,
    hitsPerPage: 8,
    filters: 'is_displayed_in_find_a_doctor:true AND NOT origin:gira',
    // Whoever reads the app in English often has the Spanish word, from a doctor or a prescription.
    restrictSearchableAttributes: [
      'name',
      'es_keywords',
      ...(useLanguage() === 'es' ? [] : ['en_translation', 'en_keywords']),
    ],
  })
  const [last, keep] = useState(data)
  if (data && data !== last) keep(data)
  const isLoading = !data && isFetching
  return { data: data ?? last ?? [], isLoading, isError: !data && !isLoading && isError, refetch }
}

/** By code. It is empty while the index hasn't answered, or when it can't. */
export function useSpecialtyEmojis(codes: string[]) {
  const filters = codes.map((code) => `objectID:${JSON.stringify(code)}`).join(' OR ')
  const { data } = useSpecialtiesQuery({ filters, hitsPerPage: 50 }, codes.length > 0)
  return new Map(data?.map(({ code, emoji }) => [code, emoji ?? undefined]))
}
