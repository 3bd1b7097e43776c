/*
 * Draws a bordered panel on top of Frame and derives its background, cursor and press style from
 * being selected, disabled or pressable. The caller's props are spread after the defaults, and the
 * entries of `sx` come last, so both win over what is set here.
 */
import type { ShadowPreset } from '../../tokens/shadows'
import { Frame, type FrameProps } from '../layout/Frame'

export interface CardProps extends FrameProps {
  shadow?: ShadowPreset
  selected?: boolean
}

/** A white panel. With `onClick` it is a button, which says whether it is selected. */
export function Card({ shadow = 'sm', selected, backgroundColor = 'white', sx, ...frame }: CardProps) {
  // Read but not taken out of `frame`, so both still reach Frame through the spread.
  const { disabled, onClick } = frame
  const isPressable = onClick && !disabled
  return (
    <Frame
      padding={4}
      borderType="solid"
      borderColor={selected ? 'grey200' : 'grey100'}
      borderRadius="size16"
      aria-pressed={onClick && selected}
      aria-disabled={disabled}
      {...frame}
      sx={{
        shadowPreset: shadow,
        backgroundColor: disabled || selected ? 'grey50' : backgroundColor,
        cursor: isPressable ? 'pointer' : 'default',
        pressStyle: isPressable && { backgroundColor: 'grey50', borderColor: 'grey200' },
        ...sx,
      }}
    />
  )
}
