import { colors } from '../tokens/colors'

const goodToBad = [
  colors.positive500,
  colors.positive700,
  colors.yellow500,
  colors.warning700,
  colors.negative,
]
const scales = {
  neutral: [colors.action500],
  'positive-to-negative': goodToBad,
  'negative-to-positive': [...goodToBad].reverse(),
}
export type SliderVariant = keyof typeof scales

export const KNOB_SIZE = 24

export const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most)

/** The bar's segments: how far each is filled at a level, and in which colour. */
export function segmentsOf(steps: number, level: number, variant: SliderVariant) {
  // The variant can be a server's word.
  const scale = Object.hasOwn(scales, variant) ? scales[variant] : scales.neutral
  const count = [5, 4, 3].find((parts) => steps % parts === 0) ?? steps
  return Array.from({ length: count }, (_, segment) => ({
    filled: clamp(level / (steps / count) - segment, 0, 1),
    color: scale[Math.floor((segment * scale.length) / count)],
  }))
}

/** The knob's centre lies on its level, but the knob never leaves the bar. */
export const knobOffset = (steps: number, level: number, width: number) =>
  Math.round(clamp((level / steps) * width - KNOB_SIZE / 2, 0, Math.max(width - KNOB_SIZE, 0)))
