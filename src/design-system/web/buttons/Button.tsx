import type { GestureResponderEvent } from 'react-native'
import { ButtonBase, type CommonButtonProps } from '../../buttons/ButtonBase'
import { lookUp } from '../../pictures/lookUp'
import type { ButtonLook, ButtonMeasures } from '../../theme/buttonTheme'
import { useIsCondensed } from '../../theme/useIsCondensed'
import type { TextSize } from '../../tokens/sizes'
import { hug } from '../css/hug'
import { withClasses } from '../css/withCss'
import { Emoji } from '../pictures/Emoji'
import { raised } from './raised'

const filled: Omit<ButtonLook, 'backgroundColor' | 'pressedBackgroundColor'> = {
  disabledBackgroundColor: 'grey400',
  foregroundColor: 'white',
  pressedForegroundColor: 'white',
  disabledForegroundColor: 'grey50',
  loaderColor: 'light',
}

const plain: ButtonLook = {
  backgroundColor: 'transparent',
  hoverBackgroundColor: 'action50',
  pressedBackgroundColor: 'action50',
  disabledBackgroundColor: 'transparent',
  foregroundColor: 'action500',
  hoverForegroundColor: 'action700',
  pressedForegroundColor: 'action900',
  disabledForegroundColor: 'grey400',
  loaderColor: 'dark',
}

const secondary: ButtonLook = {
  ...plain,
  backgroundColor: 'white',
  hoverBackgroundColor: 'white',
  pressedBackgroundColor: 'white',
  disabledBackgroundColor: 'white',
  borderColor: 'grey100',
  pressedBorderColor: 'grey50',
}

const looks = {
  primary: {
    ...filled,
    backgroundColor: 'action500',
    hoverBackgroundColor: 'action700',
    pressedBackgroundColor: 'action900',
  },
  secondary,
  tertiary: {
    backgroundColor: 'white',
    hoverBackgroundColor: 'grey50',
    pressedBackgroundColor: 'grey100',
    disabledBackgroundColor: 'white',
    foregroundColor: 'grey900',
    pressedForegroundColor: 'grey900',
    disabledForegroundColor: 'grey400',
    loaderColor: 'dark',
  },
  // As dark as the app's: white words couldn't be read on the lighter red.
  danger: {
    ...filled,
    backgroundColor: 'negative700',
    hoverBackgroundColor: 'negative700HighContrast',
    pressedBackgroundColor: 'negative900',
  },
  'danger-secondary': {
    ...secondary,
    foregroundColor: 'negative700',
    hoverForegroundColor: 'negative700HighContrast',
    pressedForegroundColor: 'negative900',
  },
  plain,
  flat: {
    ...plain,
    backgroundColor: 'action50',
    hoverBackgroundColor: 'action300',
    pressedBackgroundColor: 'action300',
    disabledBackgroundColor: 'grey50',
    disabledForegroundColor: 'grey500',
  },
} satisfies Record<string, ButtonLook>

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
      role={as === 'a' || rest.href ? 'link' : 'button'}
      {...rest}
      look={look}
      measures={{ iconSize, ...others }}
      visual={emoji && <Emoji visual={emoji} size={iconSize} />}
      numberOfLines={1}
      onPress={onClick}
      sx={{
        ...raised(variant !== 'plain', isStill ? 0 : 0.03),
        width: width === 'fill' ? '100%' : hug,
        ...sx,
      }}
      style={[withClasses(className), style]}
    />
  )
}
