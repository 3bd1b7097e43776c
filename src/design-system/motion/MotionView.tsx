import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'
import {
  splitMotion,
  type Easing,
  type MotionPressableProps,
  type MotionStyle,
  type MotionViewProps,
} from './motionStyle'
import { useReducedMotion } from './useReducedMotion'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

const curve = (easing: Easing = 'ease') => (typeof easing === 'string' ? easing : cubicBezier(...easing))

function useMotion(style: StyleProp<MotionStyle>) {
  const isReduced = useReducedMotion()
  const { still, rules } = splitMotion(style)
  if (!rules || isReduced) return still
  const timing = {
    ...(rules.transitionDuration !== undefined && {
      transitionProperty: rules.transitionProperty ?? 'all',
      transitionTimingFunction: curve(rules.transitionTimingFunction),
    }),
    ...(rules.animationName && { animationTimingFunction: curve(rules.animationTimingFunction) }),
  }
  return [still, { ...rules, ...timing } as ViewStyle]
}

/** A view whose style may hold CSS transitions and keyframes. With reduced motion they are left out. */
export function MotionView({ style, ...rest }: MotionViewProps) {
  return <Animated.View {...rest} style={useMotion(style)} />
}

export function MotionPressable({ style, ...rest }: MotionPressableProps) {
  return <AnimatedPressable {...rest} style={useMotion(style)} />
}
