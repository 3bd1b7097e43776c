import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Icon, PressArea, type IconProps } from '@/design-system'
import { useT } from '../../../../typed'

interface Props extends Pick<IconProps, 'size' | 'variant' | 'sx'> {
  frame: EyewearFrame
  isFavorite: boolean
  onPress(frame: EyewearFrame, isFavorite: boolean): void
}

/** It asks for nothing itself, since a long list is full of them: `useHearts` knows what all of them show and do. */
export function Heart({ frame, isFavorite, onPress, sx, ...icon }: Props) {
  const t = useT()
  return (
    <PressArea
      aria-label={t(isFavorite ? 'eyewear:favorites.remove' : 'eyewear:favorites.add', {
        name: frame.name,
        color: frame.colorName,
      })}
      hitSlop={10}
      sx={sx}
      onPress={() => onPress(frame, isFavorite)}
    >
      <Icon size="size24" variant="grey300" visual={isFavorite ? 'Heart' : 'HeartStroke'} {...icon} />
    </PressArea>
  )
}
