import { useRef } from 'react'
import {
  useEyewearCreateFavoriteMutation,
  useEyewearDeleteFavoriteMutation,
  type EyewearFrame,
} from '@/api-sdk/fr/glasses'
import { SessionEndedError } from '@/api-sdk/core'
import { Icon, PressArea, showToast, type IconProps } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { useFavoriteIds } from './useFavoriteIds'

interface Props extends Pick<IconProps, 'size' | 'variant' | 'sx'> {
  frame: EyewearFrame
  onToggle?(frame: EyewearFrame, isFavorite: boolean): void
}

/** The heart that puts a frame aside. It shows the last press, which the server gets after all earlier ones. */
export function EyewearFrameFavoriteToggle({ frame, onToggle, sx, ...icon }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { isOffered, query, ids } = useFavoriteIds()
  const { mutateAsync: add } = useEyewearCreateFavoriteMutation()
  const { mutateAsync: remove } = useEyewearDeleteFavoriteMutation()
  const presses = useRef(0)
  if (!isOffered || query.isLoading) return null
  const isFavorite = ids?.includes(frame.id) ?? false

  async function toggle() {
    const press = ++presses.current
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'eyewear_toggle_frame_favorite', content: frame.code },
    })
    onToggle?.(frame, !isFavorite)
    try {
      await (isFavorite ? remove : add)(frame.id)
      // By now the member may have taken it out again.
      if (!isFavorite && press === presses.current) showToast({ message: t('eyewear:favorites.toast.added') })
    } catch (error) {
      if (!(error instanceof SessionEndedError))
        showToast({ variant: 'negative', message: t('eyewear:favorites.toast.notChanged') })
    }
  }

  return (
    <PressArea
      aria-label={t(isFavorite ? 'eyewear:favorites.remove' : 'eyewear:favorites.add', {
        name: frame.name,
        color: frame.colorName,
      })}
      hitSlop={10}
      sx={sx}
      onPress={toggle}
    >
      <Icon size="size24" variant="grey300" visual={isFavorite ? 'Heart' : 'HeartStroke'} {...icon} />
    </PressArea>
  )
}
