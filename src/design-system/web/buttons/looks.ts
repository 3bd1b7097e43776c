import type { ButtonLook } from '../../theme/buttonTheme'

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

/** The colours of a web page's buttons, which also know the pointer. */
export const looks = {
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
    hoverForegroundColor: 'action900',
    disabledForegroundColor: 'grey500',
  },
} satisfies Record<string, ButtonLook>
