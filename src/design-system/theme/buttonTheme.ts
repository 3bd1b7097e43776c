import type { FontWeight } from '../tokens/fonts'
import { isSmallScreen } from '../tokens/metrics'
import type { Color } from '../tokens/resolveColor'
import type { ShadowPreset } from '../tokens/shadows'
import { baseNumber, type RadiusSize, type TextSize } from '../tokens/sizes'

export type LoaderColor = 'light' | 'dark' | 'brand'

/** The colours of a button in each state. Both generations of buttons are drawn from this. */
export interface ButtonLook {
  backgroundColor: Color
  hoverBackgroundColor?: Color
  pressedBackgroundColor: Color
  disabledBackgroundColor: Color
  foregroundColor: Color
  hoverForegroundColor?: Color
  pressedForegroundColor: Color
  disabledForegroundColor: Color
  borderColor?: Color
  pressedBorderColor?: Color
  loaderColor: LoaderColor
  successColor?: Color
  hasShadow?: boolean
  shadowPreset?: ShadowPreset
}

export interface ButtonMeasures {
  shape: { paddingHorizontalUnits: number; height: number; borderRadius: RadiusSize }
  text: { weight: FontWeight; size: TextSize }
  iconSize: number
  dropdownArrowSize: number
}

export type ButtonVariant = 'primary' | 'secondary' | 'danger' | 'danger-secondary' | 'plain' | 'flat'
export type ButtonSize = 'lg' | 'md' | 'sm' | 'xs'

export interface ButtonTheme {
  variants: Record<ButtonVariant, ButtonLook>
  sizes: Record<ButtonSize, ButtonMeasures>
}

const primary: ButtonLook = {
  backgroundColor: 'action500',
  pressedBackgroundColor: 'action700',
  disabledBackgroundColor: 'grey400',
  foregroundColor: 'white',
  pressedForegroundColor: 'white',
  disabledForegroundColor: 'grey50',
  loaderColor: 'light',
  successColor: 'white',
  hasShadow: true,
}

const plain: ButtonLook = {
  backgroundColor: 'transparent',
  pressedBackgroundColor: 'action50',
  disabledBackgroundColor: 'transparent',
  foregroundColor: 'action500',
  pressedForegroundColor: 'action700',
  disabledForegroundColor: 'grey400',
  loaderColor: 'brand',
  successColor: 'action',
}

const secondary: ButtonLook = {
  ...plain,
  backgroundColor: 'white',
  pressedBackgroundColor: 'white',
  disabledBackgroundColor: 'white',
  borderColor: 'grey100',
  hasShadow: true,
}

const label = (small: TextSize, other: TextSize) =>
  ({ weight: 'medium', size: isSmallScreen ? small : other }) as const

export const buttonTheme: ButtonTheme = {
  variants: {
    primary,
    secondary,
    danger: { ...primary, backgroundColor: 'negative700', pressedBackgroundColor: 'negative700HighContrast' },
    'danger-secondary': {
      ...secondary,
      foregroundColor: 'negative700',
      pressedForegroundColor: 'negative700HighContrast',
      loaderColor: 'dark',
      successColor: 'grey',
    },
    plain,
    flat: {
      ...plain,
      backgroundColor: 'action50',
      pressedBackgroundColor: 'action300',
      disabledBackgroundColor: 'grey50',
      pressedForegroundColor: 'action900',
      disabledForegroundColor: 'grey500',
    },
  },
  sizes: {
    lg: {
      shape: { paddingHorizontalUnits: 7, height: 14 * baseNumber, borderRadius: 'size20' },
      text: label('size16', 'size18'),
      iconSize: 30,
      dropdownArrowSize: 20,
    },
    md: {
      shape: { paddingHorizontalUnits: 5, height: 12 * baseNumber, borderRadius: 'size16' },
      text: label('size14', 'size16'),
      iconSize: 30,
      dropdownArrowSize: 16,
    },
    sm: {
      shape: { paddingHorizontalUnits: 4, height: 10 * baseNumber, borderRadius: 'size16' },
      text: label('size14', 'size16'),
      iconSize: 24,
      dropdownArrowSize: 16,
    },
    xs: {
      shape: { paddingHorizontalUnits: 3, height: 7 * baseNumber, borderRadius: 'size12' },
      text: label('size12', 'size14'),
      iconSize: 18,
      dropdownArrowSize: 16,
    },
  },
}
