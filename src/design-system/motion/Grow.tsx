import { useMemo, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { animations } from '../tokens/animations'
import { sample, tenths } from './keyframes'
import { MotionView } from './MotionView'

/** From 0 to 100, never backwards: each random step covers at most half of what is left. */
function growthStops(randomSteps: number) {
  const stops = [0]
  for (let step = 1, reached = 0; step <= randomSteps; step++) {
    reached += Math.floor(Math.random() * ((100 - reached) / 2 + 1))
    stops.push(reached)
  }
  return [...stops, 100]
}

interface GrowProps {
  children?: ReactNode
  /** A width or a height given here holds at once. */
  style?: StyleProp<ViewStyle>
  direction?: 'x' | 'y' | 'xy'
  duration?: number
  minPercent?: number
  maxPercent?: number
  randomSteps?: number
}

/** Grows once, in per cent of its parent. */
export function Grow(props: GrowProps) {
  const {
    children,
    style,
    direction = 'xy',
    duration = 1000,
    minPercent = 0,
    maxPercent = 100,
    randomSteps = 0,
  } = props
  const stops = useMemo(() => growthStops(randomSteps), [randomSteps])
  // Keyframes hold over a style, so they leave out what the caller fixes.
  const fixed = StyleSheet.flatten(style) ?? {}

  function sizeAt(stop = 100): ViewStyle {
    const length = `${tenths(minPercent + ((maxPercent - minPercent) * stop) / 100)}%` as const
    return {
      ...(direction.includes('x') && fixed.width === undefined && { width: length }),
      ...(direction.includes('y') && fixed.height === undefined && { height: length }),
    }
  }

  const growth = Object.keys(sizeAt()).length > 0 && {
    animationName: sample(stops.length - 1, (_, step) => sizeAt(stops[step])),
    animationDuration: duration,
  }
  return (
    <MotionView style={[{ width: '100%', height: '100%', ...sizeAt() }, growth, style]}>
      {children}
    </MotionView>
  )
}

interface GaugeProps extends Pick<GrowProps, 'children' | 'style'> {
  /** From 0 to 1. */
  progress: number
}

/** Takes that share of its parent's width, and follows when it changes. */
export function Gauge({ progress, children, style }: GaugeProps) {
  const width = `${100 * Math.min(1, Math.max(0, progress || 0))}%` as const
  return (
    <MotionView style={[{ width, transitionProperty: 'width', ...animations.$easeOut200 }, style]}>
      {children}
    </MotionView>
  )
}
