import { Platform, type TextStyle } from 'react-native'

export const regularFont = 'FilsonProKivo-Regular'
export const mediumFont = 'FilsonProKivo-Medium'
export const boldFont = 'FilsonProKivo-Bold'
export const blackFont = 'FilsonProKivo-Black'
const italicFont = 'FilsonProKivo-Italic'

const weights = {
  regular: { file: regularFont, fontWeight: '400' },
  medium: { file: mediumFont, fontWeight: '500' },
  bold: { file: boldFont, fontWeight: '600' },
  black: { file: blackFont, fontWeight: '900' },
} as const
export type FontWeight = keyof typeof weights

const systemFonts = {
  $monospace: Platform.select({ ios: 'Menlo', default: 'monospace' }),
  $merriweather: Platform.select({
    ios: 'Georgia',
    android: 'serif',
    default: 'Merriweather, Georgia, serif',
  }),
}
export type FontToken = '$body' | keyof typeof systemFonts

// A browser would draw the letters that our font lacks in a serif.
const FALLBACK = Platform.OS === 'web' ? ', system-ui, sans-serif' : ''

/**
 * The body font has a file for each weight. A `fontWeight` on top of it would make Android fake one. iPhones slant
 * nothing by themselves, and have an italic file for the regular weight alone.
 */
export function fontStyleOf(
  weight: FontWeight,
  font: FontToken = '$body',
  italic = false,
): Pick<TextStyle, 'fontFamily' | 'fontWeight'> {
  const { file, fontWeight } = weights[weight]
  if (font !== '$body') return { fontFamily: systemFonts[font], fontWeight }
  const isOwnFile = italic && weight === 'regular' && Platform.OS === 'ios'
  return { fontFamily: isOwnFile ? italicFont : file + FALLBACK }
}
