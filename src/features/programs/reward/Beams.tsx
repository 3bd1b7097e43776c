import { colors, MotionView, turningOnceIn, type MotionStyle } from '@/design-system'
import { Defs, Path, RadialGradient, Stop, Svg } from '@/platform/Svg'

const COUNT = 12
const SIZE = 720
const CENTER = 50
const REACH = 50

const pointAt = (turn: number) =>
  [Math.cos, Math.sin].map((side) => (CENTER + REACH * side(2 * Math.PI * turn)).toFixed(2)).join(' ')

/** Each beam is as wide as the gap beside it. */
const BEAMS = Array.from(
  { length: COUNT },
  (_, index) => `M${CENTER} ${CENTER}L${pointAt(index / COUNT)}L${pointAt((index + 0.5) / COUNT)}Z`,
).join('')

const turning = turningOnceIn(60_000)
const light: MotionStyle = {
  position: 'absolute',
  top: '50%',
  left: '50%',
  width: SIZE,
  height: SIZE,
  marginTop: -SIZE / 2,
  marginLeft: -SIZE / 2,
  pointerEvents: 'none',
  transitionProperty: 'opacity',
  transitionDuration: 400,
}

/** Light behind the reward. It fades once the secret is out. */
export const Beams = ({ isShown }: { isShown: boolean }) => (
  <MotionView aria-hidden style={[light, { opacity: isShown ? 0.7 : 0 }]}>
    <MotionView style={turning}>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 100 100">
        <Defs>
          <RadialGradient id="beams">
            <Stop offset="0.4" stopColor={colors.white} />
            <Stop offset="1" stopColor={colors.white} stopOpacity="0" />
          </RadialGradient>
        </Defs>
        <Path d={BEAMS} fill="url(#beams)" />
      </Svg>
    </MotionView>
  </MotionView>
)
