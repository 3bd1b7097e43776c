import type { Ref } from 'react'
import {
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import type { CubicBezier } from '../tokens/animations'

export type Easing = 'linear' | 'ease' | 'ease-in' | 'ease-out' | 'ease-in-out' | CubicBezier
/** A `transform` in a step is a list, such as `[{ scale: 0 }]`. */
export type Keyframes = Partial<Record<'from' | 'to' | `${number}%`, ViewStyle>>

/** CSS transitions and animations. Times are milliseconds. */
export interface MotionRules {
  /** Everything, unless given. */
  transitionProperty?: keyof ViewStyle | (keyof ViewStyle)[]
  transitionDuration?: number
  transitionTimingFunction?: Easing
  animationName?: Keyframes
  animationDuration?: number
  animationDelay?: number
  animationTimingFunction?: Easing
  animationIterationCount?: number | 'infinite'
  animationDirection?: 'normal' | 'reverse' | 'alternate' | 'alternate-reverse'
  animationFillMode?: 'none' | 'forwards' | 'backwards' | 'both'
  animationPlayState?: 'running' | 'paused'
}

export type MotionStyle = Omit<ViewStyle, keyof MotionRules> & MotionRules

/** Round and round, once in so many milliseconds. */
export const turningOnceIn = (animationDuration: number): MotionStyle => ({
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
})

type Moving<Props> = Omit<Props, 'style'> & { style?: StyleProp<MotionStyle>; ref?: Ref<View> }
export type MotionViewProps = Moving<ViewProps>
export type MotionPressableProps = Moving<PressableProps>

const isRule = (key: string) => key.startsWith('transition') || key.startsWith('animation')

/** Parts a style into what is drawn and how it moves. `rules` is absent when nothing does. */
export function splitMotion(style: StyleProp<MotionStyle>): {
  still: StyleProp<ViewStyle>
  rules?: MotionRules
} {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {})
  if (!entries.some(([key]) => isRule(key))) return { still: style }
  return {
    still: Object.fromEntries(entries.filter(([key]) => !isRule(key))),
    rules: Object.fromEntries(entries.filter(([key, value]) => isRule(key) && value !== undefined)),
  }
}
