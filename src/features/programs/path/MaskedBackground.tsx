import { StyleSheet, type ViewStyle } from 'react-native'
import { colors, gradientStyle, MotionView, withAlpha } from '@/design-system'
import type { FullHealthProgram } from '../program/HealthProgram'

/** Two heights, from 0 at the top to 1 at the bottom. */
type Range = readonly [from: number, to: number]

interface Props {
  program: Pick<FullHealthProgram, 'theme'>
  /** The page's colour covers what is above, and fades out in between. */
  topRange?: Range
  /** It fades in, and covers what is below. */
  bottomRange?: Range
  /** From 0 to 1. A change fades. */
  opacity?: number
}

/** For a path that is no more than a picture behind a page. */
export const behindPage: ViewStyle = {
  ...StyleSheet.absoluteFill,
  overflow: 'hidden',
  pointerEvents: 'none',
}

const stop = (color: string, position: number) => `${color} ${position * 100}%`

/** Lets what scrolls below it end softly. It takes no touches. */
export function MaskedBackground({ program, topRange, bottomRange, opacity = 1 }: Props) {
  if (!topRange && !bottomRange) return null
  const color = program.theme?.backgroundColor?.hex ?? colors.white
  // The same colour without its alpha: plain "transparent" would pass through grey.
  const clear = withAlpha(color, 0)
  const stops = [
    ...(topRange ? [stop(color, topRange[0]), stop(clear, topRange[1])] : []),
    ...(bottomRange ? [stop(clear, bottomRange[0]), stop(color, bottomRange[1])] : []),
  ]
  return (
    <MotionView
      aria-hidden
      style={[
        StyleSheet.absoluteFill,
        { pointerEvents: 'none', opacity, transitionProperty: 'opacity', transitionDuration: 300 },
        gradientStyle(`linear-gradient(${stops.join(', ')})`),
      ]}
    />
  )
}
