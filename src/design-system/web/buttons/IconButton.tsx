import type { GestureResponderEvent } from 'react-native'
import { ButtonBase, type CommonButtonProps } from '../../buttons/ButtonBase'
import { Loader } from '../../loader/Loader'
import { buttonTheme, type ButtonLook } from '../../theme/buttonTheme'
import { withAlpha } from '../../tokens/colorMath'
import { withClasses } from '../css/withCss'
import { looks } from './looks'
import { raised } from './raised'

const iconLooks = {
  primary: looks.primary,
  secondary: looks.secondary,
  tertiary: {
    ...looks.tertiary,
    backgroundColor: 'transparent',
    foregroundColor: 'grey700',
    hoverForegroundColor: 'grey800',
  },
  danger: looks.danger,
  'danger-secondary': looks['danger-secondary'],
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
  flat: { ...looks.flat, hoverBackgroundColor: 'action100', pressedBackgroundColor: 'action100' },
} satisfies Record<string, ButtonLook>

export type IconButtonVariant = keyof typeof iconLooks
export const iconButtonVariants = Object.keys(iconLooks) as IconButtonVariant[]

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
  const look: ButtonLook = iconLooks[variant]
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
