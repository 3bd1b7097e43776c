import { processColor } from 'react-native'
import { resolveColor, type ColorValue } from './resolveColor'

/** Red, green and blue from 0 to 255, alpha from 0 to 1. What isn't a colour counts as transparent. */
function channels(color: string): [number, number, number, number] {
  const parsed = processColor(resolveColor(color) ?? color)
  const argb = typeof parsed === 'number' ? parsed : 0
  return [(argb >>> 16) & 255, (argb >>> 8) & 255, argb & 255, (argb >>> 24) / 255]
}

function rgba(rgb: number[], alpha: number): ColorValue {
  const opacity = Math.round(Math.min(1, Math.max(0, alpha)) * 1000) / 1000
  return `rgba(${rgb.map(Math.round).join(', ')}, ${opacity})`
}

export const withAlpha = (color: string, alpha: number) => rgba(channels(color).slice(0, 3), alpha)

/** Takes `ratio` of its own alpha off the colour. */
export const fade = (color: string, ratio: number) => withAlpha(color, channels(color)[3] * (1 - ratio))

/** Raises the HSL lightness by `ratio` of itself. */
export function lighten(color: string, ratio: number) {
  const [red, green, blue, alpha] = channels(color)
  const rgb = [red, green, blue]
  const lightness = (Math.max(...rgb) + Math.min(...rgb)) / 2
  const raised = Math.min(255, Math.max(0, lightness * (1 + ratio)))
  // Hue and saturation stay when the channels keep their share of the room that a lightness leaves them.
  const room = (level: number) => Math.min(level, 255 - level)
  const spread = room(lightness) && room(raised) / room(lightness)
  return rgba(
    rgb.map((channel) => raised + (channel - lightness) * spread),
    alpha,
  )
}

const linear = (channel: number) =>
  channel / 255 <= 0.04045 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4

/** By relative luminance, as WCAG defines it. */
export function isColorLight(color: string) {
  const [red, green, blue] = channels(color)
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue) > 0.5
}
