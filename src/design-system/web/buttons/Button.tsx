import type { GestureResponderEvent } from 'react-native'
import { ButtonBase, type CommonButtonProps } from '../../buttons/ButtonBase'
import { lookUp } from '../../pictures/lookUp'
import type { ButtonLook, ButtonMeasures } from '../../theme/buttonTheme'
import { useIsCondensed } from '../../theme/useIsCondensed'
import type { TextSize } from '../../tokens/sizes'
import { hug } from '../css/hug'
import { withClasses } from '../css/withCss'
import { Emoji } from '../pictures/Emoji'
import { looks } from './looks'
import { raised } from './raised'

const measure = (
  height: number,
  paddingHorizontalUnits: number,
  borderRadius: ButtonMeasures['shape']['borderRadius'],
  size: TextSize,
  iconSize: number,
  dropdownArrowSize = 16,
): ButtonMeasures => ({
  shape: { height, paddingHorizontalUnits, borderRadius },
  text: { weight: 'medium', size },
  iconSize,
  dropdownArrowSize,
})

const measures = {
  xs: measure(28, 2, 'size12', 'size14', 16),
  sm: measure(40, 3, 'size16', 'size16', 24),
  md: measure(52, 4, 'size16', 'size18', 32),
  lg: measure(60, 5, 'size20', 'size18', 32, 20),
}

export type ButtonVariant = keyof typeof looks
export type ButtonSize = keyof typeof measures
export const buttonVariants = Object.keys(looks) as ButtonVariant[]
export const buttonSizes = Object.keys(measures) as ButtonSize[]

export interface ButtonProps extends Omit<CommonButtonProps, 'onPress' | 'renderAs' | 'isActive'> {
  /** A link, if it has `href`. */
  as?: 'button' | 'a'
  href?: string
  variant?: ButtonVariant
  size?: ButtonSize
  width?: 'auto' | 'fill'
  /** Holds over `icon`. */
  emoji?: string
  className?: string
  onClick?: (event: GestureResponderEvent) => void
}

/** One line of text. Keeps its colour and its width while busy, and then takes no click. */
export function Button({
  as,
  variant = 'primary',
  size,
  width = 'auto',
  emoji,
  href,
  className,
  onClick,
  sx,
  style,
  ...rest
}: ButtonProps) {
  const isCondensed = useIsCondensed()
  const look = lookUp<ButtonLook>(looks, variant)
  if (!look) throw new Error(`Invalid Button variant: ${variant}`)
  const { iconSize, ...others } = lookUp(measures, size) ?? measures[isCondensed ? 'sm' : 'md']
  const isStill = rest.disabled || rest.progress || rest.success
  return (
    <ButtonBase
      role={as === 'a' || href ? 'link' : 'button'}
      {...rest}
      {...(!isStill && { href })}
      look={look}
      measures={{ iconSize, ...others }}
      visual={emoji && <Emoji visual={emoji} size={iconSize} />}
      numberOfLines={1}
      onPress={onClick}
      sx={{
        ...raised(variant !== 'plain', 0.03, isStill),
        width: width === 'fill' ? '100%' : hug,
        ...sx,
      }}
      style={[withClasses(className), style]}
    />
  )
}
