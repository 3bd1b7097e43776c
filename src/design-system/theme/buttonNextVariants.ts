import type { ButtonLook } from './buttonTheme'

export type ButtonNextVariant = 'primary' | 'secondary' | 'tertiary' | 'plain'

const plain: ButtonLook = {
  backgroundColor: 'transparent',
  hoverBackgroundColor: '$indigo50',
  pressedBackgroundColor: '$indigo50',
  disabledBackgroundColor: 'transparent',
  foregroundColor: '$indigo500',
  hoverForegroundColor: '$indigo700',
  pressedForegroundColor: '$indigo700',
  disabledForegroundColor: '$grey400',
  loaderColor: 'brand',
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
  secondary: {
    ...plain,
    backgroundColor: '$white',
    hoverBackgroundColor: '$white',
    pressedBackgroundColor: '$white',
    disabledBackgroundColor: '$white',
    borderColor: '$grey100',
    pressedBorderColor: '$grey200',
    shadowPreset: 'sm',
  },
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
  plain,
}
