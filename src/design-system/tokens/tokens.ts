import { resolveColor, type Color, type ColorValue } from './resolveColor'
import { sizes } from './sizes'

const SPACES = [
  0, 1, 2, 4, 6, 8, 10, 12, 14, 16, 20, 24, 28, 32, 36, 40, 44, 48, 56, 64, 80, 96, 128, 192,
] as const
export type SpaceToken = `$px${(typeof SPACES)[number]}`
export type Space = SpaceToken | number
const spaces = new Map<unknown, number>(SPACES.map((pixels) => [`$px${pixels}`, pixels]))

/** Each names a font size and the line height that goes with it. */
export const textTokens = {
  $text100: sizes.mobileText.size12,
  $text200: sizes.mobileText.size14,
  $text300: sizes.mobileText.size16,
  $text400: sizes.mobileText.size18,
  $text500: sizes.mobileText.size24,
}
export type TextToken = keyof typeof textTokens

/** The pixels of a size token, and nothing for any other value. */
export const getToken = (value: unknown) => spaces.get(value)

/** The raw value of a token. A number of pixels or a colour value stays as it is. */
export function getTokenValue(token: Space, group?: 'size'): number
export function getTokenValue(token: Color, group: 'color'): ColorValue
export function getTokenValue(token: Space | Color, group: 'size' | 'color' = 'size') {
  return group === 'color' ? resolveColor(String(token)) : (getToken(token) ?? token)
}
