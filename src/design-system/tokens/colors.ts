export const colors = {
  action: '#5c59f3',
  action50: '#f0f3ff',
  action100: '#d6dbff',
  action300: '#8c99fa',
  action500: '#5c59f3',
  action700: '#2f33a8',
  action900: '#0c0a66',

  positive: '#7fca6c',
  positive50: '#ecf7e9',
  positive100: '#ecf7e9',
  positive300: '#beeeb2',
  positive500: '#7fca6c',
  positive700: '#367940',
  positive900: '#134d35',

  warning: '#ff9359',
  warning50: '#fff3e5',
  warning100: '#ffe1c5',
  warning300: '#ffbd7a',
  warning500: '#ff9359',
  warning700: '#ff6d39',
  warning900: '#cf3302',
  warning500HighContrast: '#cf3302',
  warning700HighContrast: '#cf3302',
  warning900HighContrast: '#8F2200',

  negative: '#ed4e4e',
  negative50: '#ffe8e9',
  negative100: '#ffe8e9',
  negative300: '#ffabb0',
  negative500: '#ed4e4e',
  negative700: '#c9202e',
  negative900: '#820a2a',
  negative500HighContrast: '#9e1924',
  negative700HighContrast: '#9e1924',
  negative900HighContrast: '#520016',

  blue: '#579dff',
  blue50: '#ebf5ff',
  blue100: '#c7deff',
  blue300: '#94c1ff',
  blue500: '#579dff',
  blue700: '#0a70ff',
  blue900: '#0057d1',

  teal50: '#ebfaf9',
  teal100: '#d2f4f1',
  teal300: '#81dfd7',
  teal500: '#2aa79c',
  teal700: '#1c6e67',
  teal900: '#124548',

  pink: '#ffaac8',
  pink50: '#ffe7f0',
  pink100: '#ffd1e1',
  pink300: '#ffaac8',
  pink500: '#ff709b',
  pink700: '#ff2365',
  pink900: '#9c0042',
  pink500HighContrast: '#b80037',
  pink700HighContrast: '#b80037',
  pink900HighContrast: '#66002b',

  yellow50: '#fff6df',
  yellow100: '#ffe49e',
  yellow300: '#ffcd59',
  yellow500: '#ffb619',
  yellow700: '#ff9d00',

  grey: '#656779',
  grey50: '#f5f8fe',
  grey100: '#ecf1fc',
  grey200: '#dbe2f4',
  grey300: '#c9d1e7',
  grey400: '#b4bcd3',
  grey500: '#9da3ba',
  grey600: '#82879c',
  grey700: '#656779',
  grey800: '#464754',
  grey900: '#282830',
  grey200HighContrast: '#82879c',

  white: '#ffffff',
  whiteAlpha100: '#ffffff0f',
  whiteAlpha300: '#ffffff51',
  whiteAlpha500: '#ffffff99',
  whiteAlpha600: '#ffffffb3',
  whiteAlpha700: '#ffffffc2',
  whiteAlpha900: '#ffffffe0',

  black: '#000000',
  transparent: '#ffffff00',
  brand: '#7fca6c',
  cream: '#fffcf5',
  lightCream: '#fffcf5',
  fluoYellow: '#fcff7e',
  facebook: '#5c59f3',
  twitter: '#579dff',
  linkedin: '#0077b5',
} as const
export type ColorName = keyof typeof colors

const monochrome = (backgroundColor: ColorName, titleColor: ColorName, iconColor: ColorName) => ({
  backgroundColor,
  titleColor,
  iconColor,
})

/** The colours of a tinted surface with a title and an icon: tags, alerts, rows. */
export const monochromes = {
  action: monochrome('action50', 'action700', 'action500'),
  positive: monochrome('positive50', 'positive700', 'positive500'),
  warning: monochrome('warning50', 'warning700', 'warning500'),
  negative: monochrome('negative50', 'negative700', 'negative500'),
  informative: monochrome('grey50', 'grey800', 'grey700'),
  blue: monochrome('blue50', 'blue700', 'blue500'),
  pink: monochrome('pink50', 'pink700', 'pink500'),
  grey: monochrome('grey50', 'grey800', 'grey700'),
  lightgrey: monochrome('grey50', 'grey800', 'grey600'),
  white: monochrome('white', 'grey700', 'grey700'),
}
export type Monochrome = keyof typeof monochromes

/** The character's colours, as families of the palette. */
export const tumbitColors = {
  pink: 'pink',
  red: 'negative',
  green: 'positive',
  blue: 'action',
  orange: 'warning',
} as const
export type TumbitColor = keyof typeof tumbitColors
