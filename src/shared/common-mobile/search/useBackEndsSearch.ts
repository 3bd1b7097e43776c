import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useLatest } from '@/foundation/hooks'
import { backKey } from '@/platform/backKey'

/** Results take the place of a page without being a screen, so Back first leads from them to that page. */
export function useBackEndsSearch(isSearching: boolean, end: () => void) {
  const latest = useLatest(end)
  useFocusEffect(
    useCallback(
      () => (isSearching ? backKey.take(() => latest.current()) : undefined),
      [isSearching, latest],
    ),
  )
}
