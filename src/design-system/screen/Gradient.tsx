import { memo, useMemo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { MotionView } from '../motion/MotionView'
import { withAlpha } from '../tokens/colorMath'
import { colors } from '../tokens/colors'
import { gradientStyle } from '../tokens/gradientStyle'
import { resolveGradient, type ScreenGradientName } from '../tokens/gradients'
import { collapsedFactor, layouts, transformAt, travel, type Disc } from './gradientDiscs'
import { useScreenContext } from './ScreenContext'
import { useIsRouteFocused } from './surroundings'

export interface GradientProps {
  /** An unknown name draws plain white. */
  variant: ScreenGradientName | (string & {})
  height?: number
  animated?: boolean
  /** Where on their paths the discs start, in milliseconds. */
  initialTime?: number
  /** A header shrinks as the screen scrolls. */
  animateOnScroll?: boolean
  maxHeightWhenCollapsed?: number
  /** Turned by half a turn. */
  inverted?: boolean
}

const COLLAPSED_AT = 120

/** Soft discs of colour on white. It is the first child of a `Screen.Container`. */
export const Gradient = memo(function Gradient({
  variant,
  height,
  animated = false,
  initialTime = 0,
  animateOnScroll = true,
  maxHeightWhenCollapsed = Number.MAX_SAFE_INTEGER,
  inverted,
}: GradientProps) {
  const { scrollOffset } = useScreenContext()
  const isMoving = useIsRouteFocused() && animated
  const hues = resolveGradient(variant)
  const isHeader = hues?.layout !== 'fullscreen'
  const { canvasSize, circles } = layouts[isHeader ? 'header' : 'fullscreen']

  const scaleY = scrollOffset.interpolate({
    inputRange: [0, COLLAPSED_AT],
    outputRange: [1, collapsedFactor(maxHeightWhenCollapsed)],
    extrapolate: 'clamp',
  })
  return (
    <View aria-hidden style={[styles.ground, inverted && styles.inverted]}>
      <Animated.View
        style={[
          { height: height ?? (isHeader ? canvasSize[1] : '100%'), transformOrigin: 'top' },
          isHeader && animateOnScroll && { transform: [{ scaleY }] },
        ]}
      >
        {hues &&
          circles
            .map((disc, index) => (
              <SoftDisc
                key={index}
                color={index % 2 ? hues.to : hues.from}
                {...{ disc, canvasSize, initialTime, isMoving }}
              />
            ))
            .reverse()}
      </Animated.View>
    </View>
  )
})

interface SoftDiscProps {
  disc: Disc
  color: string
  canvasSize: readonly [number, number]
  initialTime: number
  isMoving: boolean
}

// An even fade would show a point in the middle and a rim.
const FADE = [1, 0.86, 0.5, 0.14, 0]
const share = (length: number, whole: number) => `${(100 * length) / whole}%` as const

function SoftDisc({ disc, color, canvasSize: [width, height], initialTime, isMoving }: SoftDiscProps) {
  const { center, diameter, opacity, path } = disc
  const stops = FADE.map((alpha, index) => `${withAlpha(color, alpha * opacity)} ${index * 25}%`)
  const keyframes = useMemo(() => travel(path, initialTime), [path, initialTime])
  return (
    <MotionView
      style={{
        position: 'absolute',
        left: share(center[0] - diameter / 2, width),
        top: share(center[1] - diameter / 2, height),
        width: share(diameter, width),
        height: share(diameter, height),
        ...gradientStyle(`radial-gradient(ellipse closest-side, ${stops.join(', ')})`),
        transform: transformAt(path, initialTime),
        ...keyframes,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
        animationPlayState: isMoving ? 'running' : 'paused',
      }}
    />
  )
}

const styles = StyleSheet.create({
  ground: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
    backgroundColor: colors.white,
  },
  inverted: { transform: [{ scale: -1 }] },
})
