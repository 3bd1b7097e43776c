import { colors } from '../tokens/colors'
import { buttonNextVariants } from './buttonNextVariants'
import { merge } from './merge'
import type { ThemeConfig, ThemeOverride } from './themeConfig'

const linkVariants = (textDecoration: 'none' | 'underline') => ({
  primary: { color: colors.action, textDecoration },
  secondary: { color: colors.grey900, textDecoration },
  white: { color: colors.white, textDecoration },
  black: { color: colors.grey900, textDecoration },
  lightgrey: { color: colors.grey700, textDecoration },
})

export const defaultThemeConfig: ThemeConfig = {
  density: 'standard',
  focusRingColor: 'action500',
  components: {
    A: { variants: linkVariants('none') },
    ANext: {
      color: '$indigo500',
      pressedColor: '$indigo700',
      focusedColor: '$indigo700',
      textDecoration: 'none',
    },
    ButtonNext: { overridenVariants: {} },
    Card: { selectedColor: 'action500' },
    HeadingNext: {
      sizeToFont: { xxl: '$body', xl: '$body', lg: '$body', md: '$body', sm: '$body', xs: '$body' },
    },
    Input: { focusedOutlineColor: 'action100', focusedHaloColor: 'action300', focusedHaloWidth: 4 },
    Loader: { colors: { light: '$grey0', dark: '$grey700', brand: '$indigo500' } },
    Nav: {
      rootTitleColor: 'grey900',
      titleColor: 'grey700',
      progressColor: 'action500',
      actionColor: 'action500',
      pressedActionColor: 'action700',
    },
    ScrollView: { lightScrollIndicators: false },
    TabList: {
      primary: {
        bottomLineColor: 'grey100',
        selectedTextColor: 'action500',
        unselectedTextColor: 'grey800',
        selectorColor: 'action500',
      },
      secondary: {
        selectedTextColor: 'action500',
        unselectedTextColor: 'grey600',
        selectorColor: 'action50',
      },
    },
    TextNext: { defaultFontFamily: '$body', overriddenColors: {} },
  },
}

export const accessibleThemeConfig = merge(defaultThemeConfig, {
  components: { A: { variants: linkVariants('underline') }, ANext: { textDecoration: 'underline' } },
})

export const darkThemeConfig: ThemeOverride = {
  focusRingColor: 'yellow300',
  components: {
    ANext: { color: '$white', pressedColor: '$whiteAlpha500', focusedColor: '$white' },
    ButtonNext: {
      overridenVariants: {
        primary: buttonNextVariants.secondary,
        plain: {
          ...buttonNextVariants.plain,
          hoverBackgroundColor: '$whiteAlpha100',
          pressedBackgroundColor: '$whiteAlpha300',
          foregroundColor: '$white',
          hoverForegroundColor: '$white',
          loaderColor: 'light',
          pressedForegroundColor: '$white',
        },
      },
    },
    Card: { selectedColor: 'yellow500' },
    Input: { focusedOutlineColor: 'yellow300', focusedHaloColor: 'yellow500', focusedHaloWidth: 3 },
    Loader: { colors: { dark: '$white' } },
    Nav: {
      rootTitleColor: 'whiteAlpha900',
      titleColor: 'whiteAlpha600',
      progressColor: 'yellow500',
      actionColor: 'white',
      pressedActionColor: 'grey100',
    },
    ScrollView: { lightScrollIndicators: true },
    TabList: {
      primary: {
        bottomLineColor: 'whiteAlpha300',
        selectedTextColor: 'whiteAlpha900',
        unselectedTextColor: 'whiteAlpha600',
        selectorColor: 'whiteAlpha900',
      },
    },
    TextNext: {
      overriddenColors: { $heading: '$white', $paragraph: '$whiteAlpha900', $caption: '$whiteAlpha700' },
    },
  },
}

export const healthyBusinessThemeConfig: ThemeOverride = {
  components: {
    HeadingNext: {
      sizeToFont: { xxl: '$merriweather', xl: '$merriweather', lg: '$merriweather', md: '$merriweather' },
    },
  },
}
