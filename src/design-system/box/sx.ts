import { StyleSheet, type DimensionValue, type TextStyle, type ViewStyle } from 'react-native'
import type { MotionRules } from '../motion/motionStyle'
import { animations, type AnimationName } from '../tokens/animations'
import { resolveColor, type Color } from '../tokens/resolveColor'
import { shadows, type ShadowPreset } from '../tokens/shadows'
import type { MediaName } from '../tokens/sizes'
import { getToken, textTokens, type Space, type TextToken } from '../tokens/tokens'
import { mediaNames, useMediaLevel } from './media'

type Falsy = false | null | undefined
type ColorKey = 'color' | `${string}Color`
type LengthKey =
  | `${'margin' | 'padding' | 'inset'}${string}`
  | `${string}${'Width' | 'Height' | 'Radius' | 'Gap'}`
  | ('width' | 'height' | 'gap' | 'flexBasis' | 'top' | 'right' | 'bottom' | 'left' | 'start' | 'end')

type Tokenised = {
  [Key in Exclude<keyof TextStyle, 'cursor' | 'scaleX' | 'scaleY' | 'rotation'>]?: Key extends
    'fontSize' | 'lineHeight'
    ? TextToken | number
    : Key extends ColorKey
      ? Color
      : Key extends LengthKey
        ? Space | Extract<DimensionValue, string>
        : TextStyle[Key]
}

type Angle = `${number}deg`

interface SxValues extends Tokenised {
  shadowPreset?: ShadowPreset
  cursor?: 'auto' | 'default' | 'pointer' | 'text' | 'not-allowed'
  rotate?: Angle
  rotateZ?: Angle
  scale?: number
}

/** A style record whose values may be tokens. */
export interface Sx extends SxValues, Partial<Record<MediaName, SxValues>> {
  hoverStyle?: SxValues | Falsy
  focusStyle?: SxValues | Falsy
  pressStyle?: SxValues | Falsy
  /** What the box starts from when it appears. */
  enterStyle?: SxValues | Falsy
  /** Changes of the style take this transition. */
  animation?: AnimationName
}

export interface Interaction {
  hovered: boolean
  focused: boolean
  pressed: boolean
}

export const idle: Interaction = { hovered: false, focused: false, pressed: false }

type Resolved = TextStyle & ViewStyle & MotionRules

const NESTED = new Set<string>([
  'hoverStyle',
  'focusStyle',
  'pressStyle',
  'enterStyle',
  'animation',
  ...mediaNames,
])

/** Later records win, but an entry left undefined takes nothing away. */
export function mergeSx(...layers: (Sx | Falsy)[]): Sx {
  const merged: Record<string, unknown> = {}
  for (const layer of layers) {
    for (const [key, value] of Object.entries(layer || {})) if (value !== undefined) merged[key] = value
  }
  return merged
}

function valueOf(key: string, value: unknown) {
  if (typeof value !== 'string') return value
  if (key === 'color' || key.endsWith('Color')) return resolveColor(value)
  if (key === 'fontSize' || key === 'lineHeight') return textTokens[value as TextToken]?.[key]
  return value.startsWith('$') ? getToken(value) : value
}

function toStyle({ shadowPreset, rotate, rotateZ, scale, ...values }: SxValues) {
  const style: Record<string, unknown> = { ...(shadowPreset && shadows[shadowPreset]) }
  for (const [key, written] of Object.entries(values)) {
    const value = NESTED.has(key) ? undefined : valueOf(key, written)
    if (value !== undefined) style[key] = value
  }
  const parts = Object.entries({ rotate, rotateZ, scale }).filter(([, value]) => value !== undefined)
  if (parts.length) {
    const given = Array.isArray(style.transform) ? style.transform : []
    style.transform = [...given, ...parts.map(([name, value]) => ({ [name]: value }))]
  }
  return style as Resolved
}

function motionOf({ animation, enterStyle }: Sx): MotionRules | undefined {
  if (!enterStyle) return animation && animations[animation]
  const { transitionDuration, transitionTimingFunction } = animations[animation ?? '$easeOut200']
  return {
    ...(animation && animations[animation]),
    animationName: { from: toStyle(enterStyle) },
    animationDuration: transitionDuration,
    animationTimingFunction: transitionTimingFunction,
  }
}

// Registered styles become classes in a browser, and rules are never taken back: values that keep changing stay inline.
const MOST_REGISTERED = 4000
const registered = new Map<string, Resolved>()

function resolveSx(sx: Sx, mediaLevel: number, { hovered, focused, pressed }: Interaction): Resolved {
  const key = `${mediaLevel}${+hovered}${+focused}${+pressed}${JSON.stringify(sx)}`
  const known = registered.get(key)
  if (known) return known

  const layers = [
    ...mediaNames.slice(0, mediaLevel).map((name) => sx[name]),
    hovered && sx.hoverStyle,
    focused && sx.focusStyle,
    pressed && sx.pressStyle,
  ]
  const motion = motionOf(sx)
  const style = { ...toStyle(mergeSx(sx, ...layers)), ...motion }
  if (registered.size >= MOST_REGISTERED) return style
  registered.set(key, motion ? style : StyleSheet.create({ style }).style)
  return style
}

/** The platform style of a style record, for the window's width and the given interaction. */
export function useSx(sx: Sx | undefined, interaction = idle) {
  const mediaLevel = useMediaLevel()
  return sx && resolveSx(sx, mediaLevel, interaction)
}
