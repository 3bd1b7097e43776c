import { useState } from 'react'
import type { Hit } from '@/platform/searchService'
import { SearchClient } from '@/shared/common-mobile/search/SearchClient'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useLatest } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { frConfig } from '../../../config'

const index = SearchClient({
  appId: frConfig.ALGOLIA_APP_ID,
  apiKey: frConfig.ALGOLIA_API_KEY,
  indexName: 'prod_fr_medicines',
  mapItem: ({ objectID, name }: Hit<{ name: string }>) => ({ id: objectID, name }),
})

onSignOut(index.clearCache)

/** `medicines` is null without a text, before the first answer and after a failure, which must not read as "none". */
export function useMedicineSearch() {
  const [text, setText] = useState('')
  /** Null after a failure. */
  const [found, setFound] = useState<Awaited<ReturnType<typeof index.search>>>()
  const query = useLatest(text.trim())

  async function search() {
    const asked = query.current
    const medicines = await index.search(asked)
    // Answers can overtake each other.
    if (asked === query.current) setFound(medicines)
  }
  useAfterPause(text.trim(), 100, search)

  function type(next: string) {
    setText(next)
    // A space asks for nothing new, and phones add one after a suggested word.
    if (next.trim() === query.current) return
    // That there is none was said of the name before.
    if (!next.trim() || !found?.length) setFound(undefined)
  }

  return { text, type, medicines: found ?? null, hasFailed: found === null, retry: search }
}
