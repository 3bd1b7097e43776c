import type { Keyframes } from '../motion/motionStyle'
import type { GradientLayout } from '../tokens/gradients'

export interface Path {
  /** Of one turn, in milliseconds. */
  duration: number
  startAngle: number
  clockwise: boolean
  /** Every other turn is travelled backwards. */
  alternate?: boolean
}

export interface Disc {
  center: readonly [x: number, y: number]
  diameter: number
  opacity: number
  path: Path
}

const RADIUS = { x: 24, y: 16 }

const paths = [
  { duration: 18_000, startAngle: 270, clockwise: true },
  { duration: 22_000, startAngle: 90, clockwise: false },
  { duration: 14_000, startAngle: 90, clockwise: true, alternate: true },
  { duration: 20_000, startAngle: 180, clockwise: false },
] as const

/** The discs take the two hues of the gradient's name in turn. The first lies on top. */
export const layouts: Record<GradientLayout, { canvasSize: readonly [number, number]; circles: Disc[] }> = {
  header: {
    canvasSize: [375, 280],
    circles: [
      { center: [70, 20], diameter: 380, opacity: 0.6, path: paths[0] },
      { center: [310, 10], diameter: 360, opacity: 0.55, path: paths[1] },
      { center: [190, 90], diameter: 300, opacity: 0.3, path: paths[2] },
    ],
  },
  fullscreen: {
    canvasSize: [375, 812],
    circles: [
      { center: [60, 90], diameter: 520, opacity: 0.6, path: paths[0] },
      { center: [340, 230], diameter: 480, opacity: 0.5, path: paths[1] },
      { center: [90, 470], diameter: 520, opacity: 0.35, path: paths[2] },
      { center: [320, 700], diameter: 560, opacity: 0.45, path: paths[3] },
    ],
  },
}

/** How far a disc stands from the centre of its path. */
export function transformAt({ duration, startAngle, clockwise, alternate }: Path, time: number) {
  const turns = time / duration + startAngle / 360
  const isBackwards = Boolean(alternate) && Math.floor(turns) % 2 === 1
  const angle = 2 * Math.PI * turns * (clockwise === isBackwards ? -1 : 1)
  const tidy = (length: number) => Math.round(length * 10) / 10
  return [{ translateX: tidy(RADIUS.x * Math.cos(angle)) }, { translateY: tidy(RADIUS.y * Math.sin(angle)) }]
}

const STEPS = 40

/** The path as keyframes, so that no script runs while a disc moves. */
export function travel(path: Path, initialTime: number) {
  const animationDuration = path.duration * (path.alternate ? 2 : 1)
  const animationName: Keyframes = {}
  for (let step = 0; step <= STEPS; step++) {
    const transform = transformAt(path, initialTime + (animationDuration * step) / STEPS)
    animationName[`${(100 * step) / STEPS}%`] = { transform }
  }
  return { animationName, animationDuration }
}

export function collapsedFactor(maxHeight: number) {
  const lowest = Math.max(...layouts.header.circles.map(({ center, diameter }) => center[1] + diameter / 2))
  return Math.min(maxHeight / (lowest + RADIUS.y), 0.45)
}
