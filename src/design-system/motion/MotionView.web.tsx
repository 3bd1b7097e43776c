import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import {
  splitMotion,
  type Easing,
  type Keyframes,
  type MotionPressableProps,
  type MotionRules,
  type MotionStyle,
  type MotionViewProps,
} from './motionStyle'
import { useReducedMotion } from './useReducedMotion'

const time = (milliseconds?: number) => (milliseconds === undefined ? undefined : `${milliseconds}ms`)
const curve = (easing?: Easing) => (typeof easing === 'object' ? `cubic-bezier(${easing.join(',')})` : easing)
const kebab = (name: string) => name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`)

function cssTransform(transform: ViewStyle['transform']) {
  if (typeof transform !== 'object') return transform
  const unit = (name: string, value: unknown) =>
    typeof value === 'number' && !name.startsWith('scale') ? 'px' : ''
  return transform
    .flatMap((part) => Object.entries(part))
    .map(([name, value]) => `${name}(${value}${unit(name, value)})`)
    .join(' ')
}

const keyframeClasses = new Map<string, ViewStyle>()

/** Keyframes can't be inline styles: each set gets its rule in the style sheet, once. */
function keyframeClass(keyframes: Keyframes) {
  const key = JSON.stringify(keyframes)
  if (!keyframeClasses.has(key)) {
    const steps = Object.entries(keyframes).map(([at, step]) => [
      at,
      { ...step, transform: cssTransform(step?.transform) },
    ])
    const style = { animationKeyframes: [Object.fromEntries(steps)] } as ViewStyle
    keyframeClasses.set(key, StyleSheet.create({ style }).style)
  }
  return keyframeClasses.get(key)
}

function css({ animationName, transitionProperty, ...rules }: MotionRules) {
  const timing = {
    ...rules,
    transitionProperty: transitionProperty && [transitionProperty].flat().map(kebab).join(','),
    transitionDuration: time(rules.transitionDuration),
    transitionTimingFunction: curve(rules.transitionTimingFunction),
    animationDuration: time(rules.animationDuration),
    animationDelay: time(rules.animationDelay),
    animationTimingFunction: curve(rules.animationTimingFunction),
  }
  return [timing as ViewStyle, animationName && keyframeClass(animationName)]
}

/** Classes of a web page's own, which would be lost among the rules of a flattened style. */
const isClass = (entry: unknown) => typeof entry === 'object' && entry !== null && '$$css' in entry

function useMotion(style: StyleProp<MotionStyle>) {
  const isReduced = useReducedMotion()
  const entries = [style].flat(Infinity as 1) as StyleProp<MotionStyle>[]
  const { still, rules } = splitMotion(entries.filter((entry) => !isClass(entry)))
  if (!rules) return style as StyleProp<ViewStyle>
  // "box-none" works only from the style sheet, not inline.
  const { pointerEvents, ...drawn } = still as ViewStyle
  return [drawn, pointerEvents && touches[pointerEvents], !isReduced && css(rules), entries.filter(isClass)]
}

const touches = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
})

export function MotionView({ style, ...rest }: MotionViewProps) {
  return <View {...rest} style={useMotion(style)} />
}

export function MotionPressable({ style, ...rest }: MotionPressableProps) {
  return <Pressable {...rest} style={useMotion(style)} />
}
