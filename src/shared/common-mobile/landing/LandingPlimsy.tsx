/*
 * Draws a character that hovers over its shadow and makes a somersaulting jump when touched or
 * when a parent calls `jump` through the ref. Both ways set the same `isJumping` state, which puts
 * the jump's keyframes on the character and the shadow together. A timer as long as the animation
 * clears the state again, so that the next jump can start. The keyframes are worked out once, when
 * the module loads.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Box, MotionView, Plimsy, type MotionStyle } from '@/design-system'
import { Hovering, toAndFro } from '@/design-system/motion/loops'

const hoverShadow = toAndFro(
  { opacity: 1, transform: [{ scale: 0.8 }] },
  { opacity: 0.8, transform: [{ scale: 1 }] },
  2000,
)

/**
 * Sets both the keyframe animation and the timer that ends the jump. If the two differed, the jump
 * would be cut short or the next one held back.
 */
const JUMP_MS = 6000
const JUMP_STEPS = 40

/** A soft spring without a bounce, from 0 to 1. */
const spring = (seconds: number) =>
  1 - 1.1455 * Math.exp(-1.127 * seconds) + 0.1455 * Math.exp(-8.873 * seconds)

/** Most of the way is made in the first second, so the steps lie closer there. */
function jumping(at: (height: number, degrees: number) => ViewStyle): MotionStyle {
  // Squaring crowds the steps at the start: step 20 of 40 lies at 25%, which is 1.5 seconds in.
  // There `way` is about 0.79, which gives a height of 49 and a turn of 852 degrees. The last step
  // is set to 1, since the spring only gets to 0.9987 in 6 seconds and would stop at 1079 degrees
  // instead of three full turns.
  const steps = Array.from({ length: JUMP_STEPS + 1 }, (_, step) => {
    const time = (step / JUMP_STEPS) ** 2
    const way = step === JUMP_STEPS ? 1 : spring((time * JUMP_MS) / 1000)
    return [
      `${(100 * time).toFixed(2)}%`,
      at(Math.round(80 * Math.sin(Math.PI * way)), Math.round(1080 * way)),
    ]
  })
  // Linear between the steps, as the steps themselves already follow the spring.
  return {
    animationName: Object.fromEntries(steps),
    animationDuration: JUMP_MS,
    animationTimingFunction: 'linear',
  }
}

const jump = jumping((height, degrees) => ({
  transform: [{ translateY: -height }, { rotate: `${degrees}deg` }],
}))
/**
 * At the top, 80 high, the shadow has faded to 0 and grown to 2.33 times its size. On the ground
 * both values are 1 again.
 */
const jumpShadow = jumping((height) => ({
  opacity: 1 - height / 80,
  transform: [{ scale: 1 + height / 60 }],
}))

export interface LandingPlimsyHandle {
  jump(): void
}

interface LandingPlimsyProps {
  /** Smaller, and without its shadow. */
  compact: boolean
  ref?: Ref<LandingPlimsyHandle>
}

/** The floating character. It jumps when touched, but that leads nowhere, so it is no button. */
export function LandingPlimsy({ compact, ref }: LandingPlimsyProps) {
  const [isJumping, setIsJumping] = useState(false)
  useImperativeHandle(ref, () => ({ jump: () => setIsJumping(true) }), [])

  // A touch during a jump leaves the state as it is, so it neither restarts the jump nor extends
  // the timer. The cleanup stops the timer if the character unmounts in mid-air.
  useEffect(() => {
    if (!isJumping) return
    const landing = setTimeout(() => setIsJumping(false), JUMP_MS)
    return () => clearTimeout(landing)
  }, [isJumping])

  // Jump and hover sit on nested views because both animate `transform`, and on one view they
  // would override each other.
  return (
    <Box aria-hidden sx={{ alignItems: 'center', gap: 14 }}>
      <View onStartShouldSetResponder={() => true} onResponderRelease={() => setIsJumping(true)}>
        <MotionView style={isJumping && jump}>
          <Hovering height={12}>
            <Plimsy size={compact ? 112 : 148} />
          </Hovering>
        </MotionView>
      </View>
      {!compact && (
        <MotionView style={isJumping && jumpShadow}>
          <MotionView style={[shadow, hoverShadow]} />
        </MotionView>
      )}
    </Box>
  )
}

const shadow: ViewStyle = {
  width: 84,
  height: 4,
  marginVertical: 3,
  borderRadius: '50%',
  backgroundColor: '#46475420',
  boxShadow: '0 0 6px 3px #46475424',
}
