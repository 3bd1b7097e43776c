import type { ViewStyle } from 'react-native'
import type { Keyframes } from './motionStyle'

/** Keyframes along a curve: `count` even steps, each drawn from its progress between 0 and 1. */
export const sample = (count: number, at: (progress: number, step: number) => ViewStyle): Keyframes =>
  Object.fromEntries(
    Array.from({ length: count + 1 }, (_, step) => [
      `${tenths((100 * step) / count)}%`,
      at(step / count, step),
    ]),
  )

/** Keeps numbers such as 1e-16 out of style sheets. */
export const tenths = (value: number) => Math.round(value * 10) / 10
