import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { useLatest } from '@/foundation/hooks'

/** Asks for the items anew each time the member returns to them: what one of them led to may have settled it. */
export function useRefetchOnFocus({ refetch }: Pick<QueryResult<ForYouItem[]>, 'refetch'>) {
  const refresh = useLatest(() => refetch({ cancelRefetch: false }))
  useFocusEffect(useCallback(() => void refresh.current(), [refresh]))
}
