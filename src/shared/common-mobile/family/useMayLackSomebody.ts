import { useState } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { useHoldBack } from '../screens/useHoldBack'

/**
 * Whoever is alone isn't asked whom a claim, a stay or an appointment is for. A saved list may lack somebody who was added
 * since, so the first page is held back for a fresh one; on a bad line the member is asked, rather than kept waiting. That
 * is settled once: a later refresh, as after each return to the app, changes nothing of it.
 */
export function useMayLackSomebody({ data, isFetching }: QueryResult<unknown[]>) {
  const [isSettled, setIsSettled] = useState(false)
  const isOutdated = data !== undefined && data.length < 2 && isFetching
  if (data && !isOutdated && !isSettled) setIsSettled(true)
  const mayLackSomebody = isOutdated && !isSettled
  return { mayLackSomebody, isHeldBack: useHoldBack(mayLackSomebody) }
}
