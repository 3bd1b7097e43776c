import type { ViewStyle } from 'react-native'

type Range = readonly [low: number, high: number]

/** Times are milliseconds, spawn ranges fractions of the layer, offsets points. */
export interface ConfettiConfig {
  count: number
  delayRange: Range
  xSpawnRange: Range
  ySpawnRange: Range
  ascendingDurationRange: Range
  ascendingXOffsetRange: Range
  hoveringDurationRange: Range
  descendingDurationRange: Range
  colors: string[]
  shapes: ViewStyle[]
}

const randomInRange = ([low, high]: Range) => low + Math.random() * (high - low)
const anyOf = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)]

export const fastInterpolate = (x: number, [x0, x1]: Range, [y0, y1]: Range) =>
  y0 + Math.min(Math.max((x - x0) / (x1 - x0), 0), 1) * (y1 - y0)

export const getAnimationPropsForConfetti = (width: number, height: number, config: ConfettiConfig) => ({
  delay: randomInRange(config.delayRange),
  startX: randomInRange(config.xSpawnRange) * width,
  startY: randomInRange(config.ySpawnRange) * height,
  ascendingDuration: randomInRange(config.ascendingDurationRange),
  ascendingXOffset: randomInRange(config.ascendingXOffsetRange),
  ascendingYTarget: randomInRange([-0.3, 0.2]) * height,
  hoveringDuration: randomInRange(config.hoveringDurationRange),
  hoveringAmplitude: randomInRange([2, 4]),
  descendingDuration: randomInRange(config.descendingDurationRange),
  descendingSpeedX: randomInRange([-30, 30]) / 1000,
  descendingSpeedY: randomInRange([150, 200]) / 1000,
  descendingRandomFactor: randomInRange([-1, 1]),
  rotationVelocity: randomInRange([40, 360]),
  scale: 0.9,
  color: anyOf(config.colors),
  shape: anyOf(config.shapes),
})

export type ConfettiAnimationProps = ReturnType<typeof getAnimationPropsForConfetti>

export const burstDuration = (config: ConfettiConfig) =>
  config.ascendingDurationRange[1] + config.hoveringDurationRange[1] + config.descendingDurationRange[1]

const SWIRL_RADIUS = 10

/** Where a piece is at a moment of the burst: it rises, hovers, then falls in a swirl and fades. */
export function poseAt(time: number, piece: ConfettiAnimationProps) {
  const sinceStart = Math.max(time - piece.delay, 0)
  const sinceTop = Math.max(sinceStart - piece.ascendingDuration, 0)
  const sinceFall = Math.max(sinceTop - piece.hoveringDuration, 0)

  const rise = Math.min(sinceStart / piece.ascendingDuration, 1)
  const risen = rise < 0.5 ? 4 * rise ** 3 : 1 - (2 - 2 * rise) ** 3 / 2
  const hover = Math.min(sinceTop / piece.hoveringDuration, 1)
  const lift = (1 - (1 - hover) ** 4) * fastInterpolate(hover, [0.8, 1], [1, 0.7])
  const fallen = sinceFall * fastInterpolate(sinceFall, [0, 1000], [0.7, 1]) * piece.descendingSpeedY
  const phase = piece.descendingRandomFactor * (1 + (sinceFall / 1000) * 2 * Math.PI)

  const riseX = piece.startX + risen * piece.ascendingXOffset
  const riseY = piece.startY + risen * (piece.ascendingYTarget - piece.startY)
  const fadeOut = fastInterpolate(sinceFall / piece.descendingDuration, [0.8, 1], [1, 0])
  return {
    x: riseX + sinceFall * piece.descendingSpeedX + SWIRL_RADIUS * Math.sin(phase),
    y: riseY - piece.hoveringAmplitude * lift + fallen + SWIRL_RADIUS * Math.cos(phase),
    angle: (sinceTop / 1000) * piece.rotationVelocity,
    opacity: fastInterpolate(rise, [0.3, 0.8], [0, 1]) * fadeOut,
  }
}
