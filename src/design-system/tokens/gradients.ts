import { colors } from './colors'
import type { ColorValue } from './resolveColor'

const hues = {
  green: colors.positive500,
  blue: colors.blue500,
  pink: colors.pink500,
  orange: colors.warning500,
  yellow: colors.yellow300,
  indigo: colors.action500,
  lilac: colors.action300,
  purple: '#9a5cf5',
  white: colors.white,
} as const
type Hue = keyof typeof hues

// A gradient follows from its name, so any pair that the content server sends can be drawn.
export type GradientName = `${Hue}-to-${Hue}`
export type GradientLayout = 'header' | 'fullscreen'
export type ScreenGradientName = `${GradientName}-${GradientLayout}`

export interface GradientHues {
  from: ColorValue
  to: ColorValue
  layout?: GradientLayout
}

const gradients = new Map<unknown, GradientHues>()
for (const [first, from] of Object.entries(hues)) {
  for (const [second, to] of Object.entries(hues)) {
    const name = `${first}-to-${second}`
    gradients.set(name, { from, to })
    gradients.set(`${name}-header`, { from, to, layout: 'header' })
    gradients.set(`${name}-fullscreen`, { from, to, layout: 'fullscreen' })
  }
}

/** Gives nothing for a name that is no gradient's. */
export const resolveGradient = (name: string | null | undefined) => gradients.get(name)

export const gradientsAsSVGOffsets = Object.fromEntries(
  [...gradients].map(([name, { from, to }]) => [
    name,
    [
      { offset: 0, color: from },
      { offset: 1, color: to },
    ],
  ]),
) as Record<GradientName | ScreenGradientName, { offset: number; color: ColorValue }[]>
