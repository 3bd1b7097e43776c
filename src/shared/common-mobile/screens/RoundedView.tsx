import { Animated, Dimensions, StyleSheet, View, type ViewProps } from 'react-native'
import { colors } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'

export const ROUNDED_VIEW_DEFAULT_HEIGHT = 40

/** The mask hangs this far below the clipped edge, where a hairline would show otherwise. */
const OVERHANG = 5
/** How far the content may reach above the view. */
const HEADROOM = 1000

interface Props extends ViewProps {
  /** The arc's chord. The screen's width, unless given. */
  roundedWidth?: number
  roundedHeight?: number
  maskColor?: keyof typeof colors
  /** From 0 to 1. It runs on the UI thread when its value has the native driver, as a screen's scroll offset has. */
  maskVisibility?: Animated.Value | Animated.AnimatedInterpolation<number>
  /** "bottom": the content ends in an arc that bulges downwards. "top": a dome rises into it. */
  direction?: 'bottom' | 'top'
  /** Over the content's lower edge, or just above its upper one. */
  position?: 'bottom' | 'top'
}

/** Lays a mask of the background's colour over its content's edge, so that the edge reads as a shallow arc. */
export function RoundedView({
  roundedWidth: width = Dimensions.get('screen').width,
  roundedHeight: rise = ROUNDED_VIEW_DEFAULT_HEIGHT,
  maskColor = 'white',
  maskVisibility,
  direction = 'bottom',
  position = 'bottom',
  children,
  ...viewProps
}: Props) {
  const radius = (rise ** 2 + (width / 2) ** 2) / (2 * rise)
  const height = Math.ceil(rise + 2 * OVERHANG)
  const [start, sweep] = direction === 'top' ? [OVERHANG + rise, 1] : [OVERHANG, 0]
  const path = `M0 ${start} a${radius} ${radius} 0 0 ${sweep} ${width} 0 L${width} ${height} l-${width} 0`
  const transform = maskVisibility && [
    { translateY: maskVisibility.interpolate({ inputRange: [0, 1], outputRange: [rise / 2, 0] }) },
    { scaleY: maskVisibility },
  ]
  const place = position === 'top' ? { top: -height } : { bottom: -OVERHANG }

  return (
    <View {...viewProps}>
      <View style={styles.frame}>
        <View style={styles.content}>
          {children}
          <Animated.View aria-hidden style={[styles.mask, place, { height }, transform && { transform }]}>
            <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none">
              <Path d={path} fill={colors[maskColor]} />
            </Svg>
          </Animated.View>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    overflow: 'hidden',
    marginTop: -HEADROOM,
    paddingTop: HEADROOM,
    pointerEvents: 'box-none',
  },
  content: { flexGrow: 1 },
  mask: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
})
