import type { ButtonLook } from './buttonTheme'

export type ButtonNextVariant = 'primary' | 'secondary' | 'tertiary' | 'plain'

const secondary: ButtonLook = {
  backgroundColor: '$white',
  pressedBackgroundColor: '$white',
  disabledBackgroundColor: '$white',
  foregroundColor: '$indigo500',
  hoverForegroundColor: '$indigo700',
  pressedForegroundColor: '$indigo700',
  disabledForegroundColor: '$grey400',
  borderColor: '$grey100',
  pressedBorderColor: '$grey200',
  loaderColor: 'brand',
  shadowPreset: 'sm',
}

export const buttonNextVariants: Record<ButtonNextVariant, ButtonLook> = {
  primary: {
    backgroundColor: '$indigo500',
    hoverBackgroundColor: '$indigo700',
    pressedBackgroundColor: '$indigo700',
    disabledBackgroundColor: '$grey400',
    foregroundColor: '$white',
    pressedForegroundColor: '$white',
    disabledForegroundColor: '$grey50',
    loaderColor: 'light',
    shadowPreset: 'sm',
  },
  secondary,
  tertiary: {
    backgroundColor: '$white',
    hoverBackgroundColor: '$grey50',
    pressedBackgroundColor: '$grey100',
    disabledBackgroundColor: '$white',
    foregroundColor: '$grey900',
    pressedForegroundColor: '$grey900',
    disabledForegroundColor: '$grey400',
    loaderColor: 'dark',
    shadowPreset: 'md',
  },
  plain: {
    backgroundColor: 'transparent',
    hoverBackgroundColor: '$indigo50',
    pressedBackgroundColor: '$indigo50',
    disabledBackgroundColor: 'transparent',
    foregroundColor: '$indigo500',
    hoverForegroundColor: '$indigo700',
    pressedForegroundColor: '$indigo700',
    disabledForegroundColor: '$grey400',
    loaderColor: 'brand',
  },
}
