import type { IconProps } from '../icon/Icon'
import { buttonTheme, type ButtonLook } from '../theme/buttonTheme'
import { baseNumber } from '../tokens/sizes'
import { ButtonBase, type CommonButtonProps } from './ButtonBase'

const { variants } = buttonTheme
const looks = {
  primary: variants.primary,
  secondary: { ...variants.secondary, pressedBackgroundColor: 'grey50' },
  danger: { ...variants.danger, disabledForegroundColor: 'white' },
  'danger-secondary': { ...variants['danger-secondary'], pressedBackgroundColor: 'negative100' },
} satisfies Record<string, ButtonLook>

const shapes = {
  xl: { side: 14 * baseNumber, iconSize: 32, borderRadius: 'size24' },
  lg: { side: 12 * baseNumber, iconSize: 24, borderRadius: 'size20' },
  md: { side: 10 * baseNumber, iconSize: 24, borderRadius: 'size16' },
  sm: { side: 8 * baseNumber, iconSize: 24, borderRadius: 'size12' },
} as const

export interface IconButtonProps extends Omit<CommonButtonProps, 'icon' | 'hasDropdownArrow' | 'children'> {
  visual: IconProps['visual']
  /** What the press does: an icon says nothing to a screen reader. */
  accessibilityLabel: string
  variant?: keyof typeof looks
  size?: keyof typeof shapes
}

export function IconButton({ visual, variant = 'primary', size = 'md', sx, ...rest }: IconButtonProps) {
  const { side, iconSize, borderRadius } = shapes[size]
  const shape = { height: side, paddingHorizontalUnits: 0, borderRadius }
  return (
    <ButtonBase
      {...rest}
      icon={visual}
      look={looks[variant]}
      measures={{ ...buttonTheme.sizes.md, shape, iconSize }}
      sx={{ width: side, height: side, ...sx }}
    />
  )
}
