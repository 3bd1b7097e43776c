import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import type { IconProps } from '@/design-system'
import { Heart } from './Heart'
import { useHearts } from './useHearts'

interface Props extends Pick<IconProps, 'size' | 'variant' | 'sx'> {
  frame: EyewearFrame
  onToggle?(frame: EyewearFrame, isFavorite: boolean): void
}

/** The heart that puts a frame aside, where there is one or a few of them. */
export function EyewearFrameFavoriteToggle({ frame, onToggle, ...icon }: Props) {
  const { favoriteIds, toggle } = useHearts()
  if (!favoriteIds) return null
  return (
    <Heart
      {...icon}
      frame={frame}
      isFavorite={favoriteIds.includes(frame.id)}
      onPress={(pressed, isFavorite) => {
        void toggle(pressed, isFavorite)
        onToggle?.(pressed, !isFavorite)
      }}
    />
  )
}
