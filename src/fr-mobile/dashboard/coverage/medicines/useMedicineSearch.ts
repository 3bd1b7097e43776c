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
  const [medicines, setMedicines] = useState<Awaited<ReturnType<typeof index.search>>>(null)
  const query = useLatest(text.trim())

  useAfterPause(text.trim(), 100, async (asked) => {
    const found = await index.search(asked)
    // Answers can overtake each other.
    if (asked === query.current) setMedicines(found)
  })

  function type(next: string) {
    setText(next)
    if (!next.trim()) setMedicines(null)
  }

  return { text, type, medicines }
}
