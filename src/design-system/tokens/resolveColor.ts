import { colors, type ColorName } from './colors'

// A token is a palette name behind a "$", except that these four families go by their hue.
const hueOfFamily = { action: 'indigo', positive: 'green', warning: 'orange', negative: 'red' } as const
type Family = keyof typeof hueOfFamily

const otherTokens = {
  $grey0: colors.white,
  $heading: colors.grey900,
  $paragraph: colors.grey800,
  $caption: colors.grey700,
}

type TokenOf<Name extends string> = Name extends `${Family}${string}`
  ? { [F in Family]: Name extends `${F}${infer Step}` ? `$${(typeof hueOfFamily)[F]}${Step}` : never }[Family]
  : `$${Name}`

export type ColorToken = TokenOf<ColorName> | keyof typeof otherTokens
export type ColorValue = `#${string}` | `rgb${string}` | `hsl${string}`
/** What every colour prop takes: "grey700", "$grey700" or "#656779". */
export type Color = ColorName | ColorToken | ColorValue

const tokenOf = (name: string) =>
  `$${name.replace(/^(action|positive|warning|negative)/, (family) => hueOfFamily[family as Family])}`

const named = new Map<string, ColorValue>([
  ...Object.entries(colors),
  ...Object.entries(colors).map(([name, value]) => [tokenOf(name), value] as const),
  ...Object.entries(otherTokens),
])

const COLOR_VALUE = /^(#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|(rgb|hsl)a?\([^()]+\))$/i

/** Colours also come from servers: an unknown one gives nothing. */
export function resolveColor(color: Color): ColorValue
export function resolveColor(color: string | null | undefined): ColorValue | undefined
export function resolveColor(color: string | null | undefined) {
  if (!color) return undefined
  return named.get(color) ?? (COLOR_VALUE.test(color) ? color : undefined)
}

export const isColor = (color: unknown): color is Color =>
  typeof color === 'string' && resolveColor(color) !== undefined
