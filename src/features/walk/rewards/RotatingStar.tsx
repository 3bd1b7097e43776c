import { useIsFocused } from '@react-navigation/native'
import { useId } from 'react'
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { colors, MotionView, turningOnceIn } from '@/design-system'
import { Defs, Path, RadialGradient, Stop, Svg } from '@/platform/Svg'

const RAYS = 12

const at = (turn: number) =>
  [Math.cos, Math.sin].map((side) => (50 + 50 * side(2 * Math.PI * turn)).toFixed(2)).join(' ')

/** Each ray is a little narrower than the gap beside it. */
const rays = Array.from(
  { length: RAYS },
  (_, ray) => `M50 50L${at((ray - 0.22) / RAYS)}L${at((ray + 0.22) / RAYS)}Z`,
).join('')

const turning = turningOnceIn(12_000)

/** Soft light round what lies in front of it. */
function Star({ size }: { size: DimensionValue & (string | number) }) {
  const id = `star${useId().replace(/\W/g, '')}`
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      <Defs>
        <RadialGradient id={id} cx="50" cy="50" r="50" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor={colors.yellow300} stopOpacity="0" />
          <Stop offset="0.24" stopColor={colors.yellow300} stopOpacity="0.7" />
          <Stop offset="1" stopColor={colors.yellow100} stopOpacity="0" />
        </RadialGradient>
      </Defs>
      <Path d={rays} fill={`url(#${id})`} />
    </Svg>
  )
}

interface StarProps {
  style?: StyleProp<ViewStyle>
  size?: number
}

/** Rays that turn behind what is celebrated, while its screen is in front. */
export function RotatingStar({ style, size = 500 }: StarProps) {
  const isFocused = useIsFocused()
  return (
    <View aria-hidden pointerEvents="none" style={style}>
      <MotionView style={[turning, { animationPlayState: isFocused ? 'running' : 'paused' }]}>
        <Star size={size} />
      </MotionView>
    </View>
  )
}

/** The same rays at rest, as wide as what they lie behind. */
export const FixedStarBackground = () => (
  <View
    aria-hidden
    pointerEvents="none"
    style={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}
  >
    <View style={{ width: '100%', aspectRatio: 1 }}>
      <Star size="100%" />
    </View>
  </View>
)
