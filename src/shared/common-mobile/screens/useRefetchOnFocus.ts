import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { useLatest } from '@/foundation/hooks'

/**
 * Asks anew each time the member opens the page or returns to it: what they did elsewhere may have settled something, and
 * whoever refused notifications learns of an answer here alone.
 */
export function useRefetchOnFocus({ refetch }: Pick<QueryResult<unknown>, 'refetch'>) {
  const refresh = useLatest(() => refetch({ cancelRefetch: false }))
  useFocusEffect(useCallback(() => void refresh.current(), [refresh]))
}
