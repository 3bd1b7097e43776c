import { buttonNextVariants } from '../../theme/buttonNextVariants'
import type { ButtonLook } from '../../theme/buttonTheme'

/** A page's buttons get their shadow from `raised`. */
const noShadow = { shadowPreset: undefined }

const primary: ButtonLook = {
  ...buttonNextVariants.primary,
  ...noShadow,
  pressedBackgroundColor: 'action900',
}

const plain: ButtonLook = {
  ...buttonNextVariants.plain,
  pressedForegroundColor: 'action900',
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
  primary,
  secondary,
  tertiary: { ...buttonNextVariants.tertiary, ...noShadow },
  // As dark as the app's: white words couldn't be read on the lighter red.
  danger: {
    ...primary,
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
