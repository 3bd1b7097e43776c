import { useEffect, useState } from 'react'
import { appState } from '@/platform/appState'
import { storage } from '@/foundation/storage'
import { persistQueries, removeSavedQueries, type Busters } from './persister'
import { createQueryClient } from './queries'

/** The one cache of the process, whichever country is shown. */
export const queryClient = createQueryClient()

let persister: ReturnType<typeof persistQueries> | undefined

function attach(busters: Busters) {
  persister?.stop()
  // What another country's app left in memory. Its screens are on their way out, so nothing is fetched.
  void queryClient.invalidateQueries({ refetchType: 'none' })
  persister = persistQueries(queryClient, busters, storage)
  return { queryClient }
}

/** For the root of a country app. The saved answers are there from the first render. */
export function usePersistedQueryClient(busters: Busters) {
  const [attached] = useState(() => attach(busters))
  useEffect(() => appState.onReturn(() => void queryClient.invalidateQueries()), [])
  // An app in the background may be ended without notice.
  useEffect(() => appState.onChange((state) => state !== 'active' && persister?.flush()), [])
  return attached
}

/** Empties the cache, in memory and on the disk, before it returns. Fetches under way are dropped. */
export function clearPersistedQueryClientStorage() {
  queryClient.clear()
  persister?.flush()
  removeSavedQueries(storage)
}
