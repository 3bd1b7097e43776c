import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { MotionView, resolveColor, turningOnceIn, type Color, type MotionStyle } from '@/design-system'

const BORDER_RADIUS_RANGE = [138, 150] as const
const SCALE_RANGE = [1, 0.97] as const

const turn = turningOnceIn(25_000)

// The corners go to and fro in 8 s a way, and the size in 16 s. These are both, over the time that they share.
const step = (radius: number, scale: number) => ({ borderRadius: radius, transform: [{ scale }] })
const [sharp, round] = BORDER_RADIUS_RANGE
const [large, small] = SCALE_RANGE
const middle = (large + small) / 2
const breathe: MotionStyle = {
  animationName: {
    '0%': step(sharp, large),
    '25%': step(round, middle),
    '50%': step(sharp, small),
    '75%': step(round, middle),
    '100%': step(sharp, large),
  },
  animationDuration: 32_000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
}

const rings = [
  { top: -10, left: -5, opacity: 0.1, isFilled: false },
  { top: 0, left: 0, opacity: 0.2, isFilled: true },
  { top: 10, left: 5, opacity: 0.1, isFilled: false },
]

interface Props {
  color: Color
  /** Without it they hold their place, and go on from there. */
  animating: boolean
}

/** Three rings that slowly turn and breathe. They fill their parent. */
export const MeditationRings = memo(function MeditationRings({ color, animating }: Props) {
  const playState: MotionStyle = { animationPlayState: animating ? 'running' : 'paused' }
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.untouchable]}>
      {rings.map(({ top, left, opacity, isFilled }) => (
        <MotionView
          key={top}
          style={[styles.ring, { top, left, right: -left, bottom: -top, opacity }, turn, playState]}
        >
          <MotionView
            style={[
              styles.shape,
              isFilled
                ? { backgroundColor: resolveColor(color) }
                : { borderWidth: 40, borderColor: resolveColor(color) },
              breathe,
              playState,
            ]}
          />
        </MotionView>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  ring: { position: 'absolute' },
  shape: { flex: 1, borderRadius: sharp },
})
