import { useCallback, useRef } from 'react'
import {
  useEyewearCreateFavoriteMutation,
  useEyewearDeleteFavoriteMutation,
  type EyewearFrame,
} from '@/api-sdk/fr/glasses'
import { showToast } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { useFavoriteIds } from './useFavoriteIds'

const NONE: readonly number[] = []

/**
 * What the hearts of a screen show and do. They show the last press, which the server gets after all earlier ones.
 * Without `favoriteIds` there are no hearts.
 */
export function useHearts(wanted?: { enabled: boolean }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { isOffered, query, ids } = useFavoriteIds(wanted)
  const { mutateAsync: add } = useEyewearCreateFavoriteMutation()
  const { mutateAsync: remove } = useEyewearDeleteFavoriteMutation()
  /** By frame: how often its heart was pressed. */
  const presses = useRef<Record<number, number>>({})

  const toggle = useCallback(
    async ({ id, code }: EyewearFrame, isFavorite: boolean) => {
      const press = (presses.current[id] ?? 0) + 1
      presses.current[id] = press
      trackEvent({
        name: 'button_clicked',
        properties: { name: 'eyewear_toggle_frame_favorite', content: code },
      })
      try {
        await (isFavorite ? remove : add)(id)
        // By now the member may have taken it out again.
        if (!isFavorite && press === presses.current[id])
          showToast({ message: t('eyewear:favorites.toast.added') })
      } catch (error) {
        tellFailure(error, t('eyewear:favorites.toast.notChanged'))
      }
    },
    [t, trackEvent, add, remove],
  )
  return { favoriteIds: isOffered && !query.isLoading ? (ids ?? NONE) : undefined, toggle }
}
