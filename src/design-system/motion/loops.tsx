import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { sample, tenths } from './keyframes'
import type { MotionStyle } from './motionStyle'
import { MotionView } from './MotionView'

interface LoopProps {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Of one way, in milliseconds. */
  duration?: number
  minValue?: number
  maxValue?: number
}

/** `duration` is that of one way, in milliseconds. */
export const toAndFro = (from: ViewStyle, to: ViewStyle, duration: number): MotionStyle => ({
  animationName: { from, to },
  animationDuration: duration,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
})

/** Blinks between two opacities. */
export function Flash({ children, style, duration = 1000, minValue = 0, maxValue = 1 }: LoopProps) {
  return (
    <MotionView style={[toAndFro({ opacity: maxValue }, { opacity: minValue }, duration), style]}>
      {children}
    </MotionView>
  )
}

/** Breathes between two scales. */
export function Pulse(props: LoopProps & { pulseOpacity?: boolean }) {
  const { children, style, duration = 1000, minValue = 1, maxValue = 1.2, pulseOpacity = true } = props
  const from = { opacity: pulseOpacity ? 0.5 : 1, transform: [{ scale: minValue }] }
  const to = { opacity: 1, transform: [{ scale: maxValue }] }
  return <MotionView style={[toAndFro(from, to, duration), style]}>{children}</MotionView>
}

interface HoveringProps {
  children?: ReactNode
  /** How far it rises above its place. */
  height?: number
}

/** Two swings of unrelated lengths, so that the movement never seems to repeat. */
export const Hovering = ({ children, height = 8 }: HoveringProps) => (
  <MotionView
    style={toAndFro(
      { transform: [{ translateY: 0 }, { rotate: '0deg' }] },
      { transform: [{ translateY: -height }, { rotate: '10deg' }] },
      2000,
    )}
  >
    <MotionView
      style={toAndFro({ transform: [{ rotate: '-5deg' }] }, { transform: [{ rotate: '5deg' }] }, 1273)}
    >
      {children}
    </MotionView>
  </MotionView>
)

interface FloatingProps {
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  amplitudeX?: number
  amplitudeY?: number
}

const FLOAT_PERIOD = 4000

/** Drifts round its place. */
export function Floating({ children, containerStyle, amplitudeX = 2, amplitudeY = 6 }: FloatingProps) {
  // Neighbours that started at the same point would move as one block.
  const [phase] = useState(Math.random)
  const drift: MotionStyle = {
    animationName: sample(20, (progress) => ({
      transform: [
        { translateX: tenths(amplitudeX * Math.cos(2 * Math.PI * progress)) },
        { translateY: tenths(amplitudeY * Math.sin(2 * Math.PI * progress)) },
      ],
    })),
    animationDuration: FLOAT_PERIOD,
    animationDelay: -Math.round(phase * FLOAT_PERIOD),
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }
  return (
    <View style={containerStyle}>
      <MotionView style={drift}>{children}</MotionView>
    </View>
  )
}
