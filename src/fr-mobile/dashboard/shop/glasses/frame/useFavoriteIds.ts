import { useMemo } from 'react'
import { useEyewearFavoritesQuery, useFavoriteChanges } from '@/api-sdk/fr/glasses'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'

/** The frames that the member has put aside, as the hearts show them: with what the server is still to store. */
export function useFavoriteIds({ enabled = true } = {}) {
  const { isEnabled } = useFeatureFlags()
  const isOffered = enabled && isEnabled('eyewear_vto') && isEnabled('eyewear_favorites')
  const query = useEyewearFavoritesQuery({ enabled: isOffered })
  const changes = useFavoriteChanges()
  const stored = query.data
  const ids = useMemo(
    () =>
      changes.reduce<readonly number[] | undefined>((before, { frameId, isFavorite }) => {
        const others = before?.filter((id) => id !== frameId) ?? []
        return isFavorite ? [...others, frameId] : others
      }, stored),
    [stored, changes],
  )
  return { isOffered, query, ids }
}
