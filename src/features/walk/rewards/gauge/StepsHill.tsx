import { View, type ViewStyle } from 'react-native'
import { colors, MotionView, type MotionStyle } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { Path, Svg } from '@/platform/Svg'
import { arc, CENTER, flag, HALF_TURN, HEIGHT, PATH_WIDTH, RADIUS, turnOf, WIDTH } from './hill'
import { Walker, WALKER } from './Walker'

const REACH = RADIUS + PATH_WIDTH / 2
/** How much the character leans with the slope. */
const LEAN = 0.2

/** Climbs from the foot of the hill at first, and follows the steps from there. */
const turned = (turn: number, start: number): MotionStyle => ({
  transform: [{ rotate: `${turn.toFixed(1)}deg` }],
  transitionProperty: 'transform',
  transitionDuration: 900,
  transitionTimingFunction: 'ease-in-out',
  animationName: { from: { transform: [{ rotate: `${start}deg` }] } },
  animationDuration: 1200,
  animationTimingFunction: 'ease-in-out',
})

/** Whatever lies in it turns round the middle of the hill's circle. */
const circle: ViewStyle = {
  position: 'absolute',
  left: CENTER.x - REACH,
  top: CENTER.y - REACH,
  width: 2 * REACH,
  height: 2 * REACH,
}

interface Props {
  steps: number
  berriesAvailable?: boolean
  width: number
}

/** The character on its way over the day's hill, and the path that it has left behind. */
export function StepsHill({ steps, berriesAvailable = false, width }: Props) {
  const isMoving = useIsRouteFocused()
  const turn = turnOf(steps)
  const scale = width / WIDTH
  return (
    <View aria-hidden pointerEvents="none" style={{ width, height: HEIGHT * scale }}>
      <View style={{ width: WIDTH, height: HEIGHT, transformOrigin: 'top left', transform: [{ scale }] }}>
        <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
          <Path d={flag.pole} stroke={colors.grey500} strokeWidth={4} strokeLinecap="round" />
          <Path d={flag.cloth} fill={colors.pink500} />
          <Path d={arc(-90, 90)} fill={colors.positive50} />
          <Path d={arc(-90, 90)} fill="none" stroke={colors.positive300} strokeWidth={PATH_WIDTH} />
        </Svg>
        <View style={{ position: 'absolute', width: WIDTH, height: HEIGHT, overflow: 'hidden' }}>
          <MotionView style={[circle, turned(turn, -HALF_TURN)]}>
            <Svg width={2 * REACH} height={2 * REACH} viewBox={`0 0 ${2 * REACH} ${2 * REACH}`}>
              <Path
                d={arc(-2 * HALF_TURN, 0, { x: REACH, y: REACH })}
                fill="none"
                stroke={colors.positive500}
                strokeWidth={PATH_WIDTH}
              />
            </Svg>
          </MotionView>
        </View>
        <MotionView style={[circle, turned(turn, -HALF_TURN)]}>
          <MotionView
            style={[
              {
                position: 'absolute',
                left: REACH - WALKER.width / 2,
                top: 3 - WALKER.height,
                ...WALKER,
                transformOrigin: 'bottom',
              },
              turned((LEAN - 1) * turn, (1 - LEAN) * HALF_TURN),
            ]}
          >
            <Walker hasBerries={berriesAvailable} isMoving={isMoving} />
          </MotionView>
        </MotionView>
      </View>
    </View>
  )
}
