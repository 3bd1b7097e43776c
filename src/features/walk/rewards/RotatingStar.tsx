import { useIsFocused } from '@react-navigation/native'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { colors, MotionView, type MotionStyle } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'

const RAYS = Array.from({ length: 12 }, (_, ray) => {
  const [a, b] = [(ray * Math.PI) / 6, (ray * Math.PI) / 6 + 0.2]
  return `M50 50L${50 + 50 * Math.cos(a)} ${50 + 50 * Math.sin(a)}L${50 + 50 * Math.cos(b)} ${50 + 50 * Math.sin(b)}Z`
}).join('')

const turning: MotionStyle = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 12_000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
}

interface StarProps {
  style?: StyleProp<ViewStyle>
  size?: number
}

const Star = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100">
    <Path d={RAYS} fill={colors.yellow300} fillOpacity={0.35} />
  </Svg>
)

/** Rays that turn behind what is celebrated, while its screen is in front. */
export function RotatingStar({ style, size = 500 }: StarProps) {
  const isFocused = useIsFocused()
  return (
    <View aria-hidden pointerEvents="none" style={style}>
      <MotionView style={isFocused && turning}>
        <Star size={size} />
      </MotionView>
    </View>
  )
}

export const FixedStarBackground = () => (
  <View
    aria-hidden
    pointerEvents="none"
    style={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}
  >
    <Star size={360} />
  </View>
)
