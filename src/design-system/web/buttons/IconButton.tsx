import type { GestureResponderEvent } from 'react-native'
import { ButtonBase, type CommonButtonProps } from '../../buttons/ButtonBase'
import type { IconProps } from '../../icon/Icon'
import { Loader } from '../../loader/Loader'
import { buttonTheme, type ButtonLook } from '../../theme/buttonTheme'
import { withAlpha } from '../../tokens/colorMath'
import { withClasses } from '../css/withCss'
import { raised } from './raised'

const filled = {
  disabledBackgroundColor: 'grey400',
  foregroundColor: 'white',
  pressedForegroundColor: 'white',
  disabledForegroundColor: 'white',
  loaderColor: 'light',
} as const

const bordered = {
  backgroundColor: 'white',
  pressedBackgroundColor: 'white',
  disabledBackgroundColor: 'white',
  disabledForegroundColor: 'grey400',
  borderColor: 'grey100',
  loaderColor: 'dark',
} as const

const looks = {
  primary: {
    ...filled,
    backgroundColor: 'action500',
    hoverBackgroundColor: 'action700',
    pressedBackgroundColor: 'action900',
  },
  secondary: {
    ...bordered,
    foregroundColor: 'action500',
    hoverForegroundColor: 'action700',
    pressedForegroundColor: 'action900',
  },
  tertiary: {
    backgroundColor: 'transparent',
    hoverBackgroundColor: 'grey50',
    pressedBackgroundColor: 'grey100',
    disabledBackgroundColor: 'white',
    foregroundColor: 'grey700',
    hoverForegroundColor: 'grey800',
    pressedForegroundColor: 'grey900',
    disabledForegroundColor: 'grey400',
    loaderColor: 'dark',
  },
  danger: {
    ...filled,
    backgroundColor: 'negative500',
    hoverBackgroundColor: 'negative700',
    pressedBackgroundColor: 'negative900',
  },
  'danger-secondary': {
    ...bordered,
    foregroundColor: 'negative500',
    hoverForegroundColor: 'negative700',
    pressedForegroundColor: 'negative900',
  },
  /** For a dark ground, such as a film. */
  media: {
    backgroundColor: withAlpha('white', 0.32),
    hoverBackgroundColor: withAlpha('white', 0.4),
    pressedBackgroundColor: withAlpha('white', 0.48),
    disabledBackgroundColor: withAlpha('white', 0.2),
    foregroundColor: 'grey200',
    hoverForegroundColor: 'white',
    pressedForegroundColor: 'white',
    disabledForegroundColor: 'grey400',
    loaderColor: 'light',
  },
  flat: {
    backgroundColor: 'action50',
    hoverBackgroundColor: 'action100',
    pressedBackgroundColor: 'action100',
    disabledBackgroundColor: 'grey50',
    foregroundColor: 'action500',
    hoverForegroundColor: 'action700',
    pressedForegroundColor: 'action900',
    disabledForegroundColor: 'grey500',
    loaderColor: 'dark',
  },
} satisfies Record<string, ButtonLook>

export type IconButtonVariant = keyof typeof looks
export const iconButtonVariants = Object.keys(looks) as IconButtonVariant[]

const shapes = {
  xl: { side: 56, borderRadius: 'size24', iconSize: 32 },
  lg: { side: 48, borderRadius: 'size20', iconSize: 24 },
  md: { side: 40, borderRadius: 'size16', iconSize: 24 },
  sm: { side: 32, borderRadius: 'size12', iconSize: 24 },
  xs: { side: 20, borderRadius: 'size8', iconSize: 16 },
} as const

export interface IconButtonProps extends Omit<
  CommonButtonProps,
  'onPress' | 'renderAs' | 'isActive' | 'hasDropdownArrow' | 'success' | 'children'
> {
  /** What the click does: an icon says nothing to a screen reader. */
  label: string
  variant?: IconButtonVariant
  size?: keyof typeof shapes
  className?: string
  onClick?: (event: GestureResponderEvent) => void
}

/** One in progress still takes clicks, to stop what it started for one. */
export function IconButton({
  label,
  variant = 'secondary',
  size = 'md',
  progress = false,
  className,
  onClick,
  sx,
  style,
  ...rest
}: IconButtonProps) {
  const look: ButtonLook = looks[variant]
  const { side, iconSize, borderRadius } = shapes[size]
  return (
    <ButtonBase
      aria-label={label}
      aria-busy={progress}
      {...rest}
      look={look}
      measures={{
        ...buttonTheme.sizes.md,
        shape: { height: side, paddingHorizontalUnits: 0, borderRadius },
        iconSize,
      }}
      visual={progress && <Loader aria-hidden size={size === 'xs' ? 'xs' : 'sm'} color={look.loaderColor} />}
      onPress={onClick}
      sx={{ ...raised(variant !== 'flat' && variant !== 'tertiary'), width: side, height: side, ...sx }}
      style={[withClasses(className), style]}
    />
  )
}
