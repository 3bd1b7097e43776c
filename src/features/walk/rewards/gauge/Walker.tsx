import type { ViewStyle } from 'react-native'
import { colors, Emoji, MotionView, Plimsy, type MotionStyle } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'

const BODY = 78
const SHOES = 14
export const WALKER = { width: BODY, height: BODY + SHOES - 8 }

const SHOE = 'M1 0Q9-2 15 1Q17 6 26 7Q31 8 31 12H0Q-2 5 1 0Z'
const SOLE = 'M0 11H31'

/** One foot after the other. */
const stepping = (delay: number): MotionStyle => ({
  animationName: {
    from: { transform: [{ translateY: 0 }] },
    '25%': { transform: [{ translateY: -5 }] },
    '50%': { transform: [{ translateY: 0 }] },
    to: { transform: [{ translateY: 0 }] },
  },
  animationDuration: 1400,
  animationDelay: delay,
  animationIterationCount: 'infinite',
})

const placed = (place: Pick<ViewStyle, 'left' | 'right' | 'top' | 'bottom'>): ViewStyle => ({
  position: 'absolute',
  ...place,
})

const Shoe = ({ left, delay, isMoving }: { left: number; delay: number; isMoving: boolean }) => (
  <MotionView
    style={[
      placed({ left, bottom: 0 }),
      stepping(delay),
      { animationPlayState: isMoving ? 'running' : 'paused' },
    ]}
  >
    <Svg width={34} height={SHOES} viewBox="-2 -1 34 14">
      <Path d={SHOE} fill={colors.action500} />
      <Path d={SOLE} stroke={colors.action100} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  </MotionView>
)

interface Props {
  hasBerries: boolean
  isMoving: boolean
}

/** The character in trainers, with both hands full once there are berries. */
export const Walker = ({ hasBerries, isMoving }: Props) => (
  <>
    <Shoe left={12} delay={0} isMoving={isMoving} />
    <Shoe left={40} delay={700} isMoving={isMoving} />
    <Plimsy expression={hasBerries ? 'pleased' : 'happy'} size={BODY} style={placed({ top: 0, left: 0 })} />
    {hasBerries && (
      <>
        <Emoji visual="🫐" size={36} style={placed({ left: -16, top: 36 })} />
        <Emoji visual="🫐" size={36} style={placed({ right: -16, top: 36 })} />
      </>
    )}
  </>
)
