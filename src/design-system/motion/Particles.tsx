import { memo, useEffect, useState, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { haptics } from '@/platform/haptics'
import { sample, tenths } from './keyframes'
import type { MotionStyle } from './motionStyle'
import { MotionView } from './MotionView'

const MOST_TAPS = 100
const TAP_PAUSE = 10

type Direction = 'up' | 'down' | '360'

export interface ParticlesProps {
  playing?: boolean
  /** The look of one particle. */
  children?: ReactNode
  /** Distances and sway are multiples of this. */
  particleSize: number
  count?: number
  maxDuration?: number
  direction?: Direction
  distanceFactor?: number
  amplitudeFactor?: number
  isChildrenDisplayed?: boolean
  withHapticFeedback?: boolean
}

type Burst = Required<
  Omit<ParticlesProps, 'children' | 'count' | 'isChildrenDisplayed' | 'withHapticFeedback'>
>
type ParticleProps = Burst & { index: number; children: ReactNode }

function drawFlight({ index, particleSize, amplitudeFactor, distanceFactor, maxDuration }: ParticleProps) {
  return {
    delay: Math.random() * 10 * index,
    sway: Math.random() * particleSize * amplitudeFactor - particleSize / 2,
    distance: (1 + Math.random()) * particleSize * distanceFactor,
    duration: ((1 + Math.random()) * maxDuration) / 2,
    angle: Math.random() * 2 * Math.PI,
    sense: Math.random() > 0.5 ? 1 : -1,
  }
}

function lookAt(progress: number, flight: ReturnType<typeof drawFlight>, direction: Direction): ViewStyle {
  const flown = flight.distance * progress
  const [x, y, turn] =
    direction === '360'
      ? [flown * Math.cos(flight.angle), flown * Math.sin(flight.angle), 0]
      : [
          flight.sway * Math.sin((progress * Math.PI) / 2),
          direction === 'up' ? -flown : flown,
          20 * flight.sense * progress,
        ]
  return {
    opacity: Math.min(1, (1 - progress) / 0.6),
    transform: [
      { translateX: tenths(x) },
      { translateY: tenths(y) },
      { scale: 1 - progress / 2 },
      { rotate: `${tenths(turn)}deg` },
    ],
  }
}

// Unseen except while its keyframes run: after its flight, and with reduced motion.
const atRest: MotionStyle = { position: 'absolute', top: 0, left: 0, opacity: 0, pointerEvents: 'none' }

const Particle = memo(function Particle(props: ParticleProps) {
  const [flight] = useState(() => drawFlight(props))
  if (!props.playing) return null
  const flying: MotionStyle = {
    animationName: sample(5, (progress) => lookAt(progress, flight, props.direction)),
    animationDuration: flight.duration,
    animationDelay: flight.delay,
    animationTimingFunction: 'linear',
    animationFillMode: 'backwards',
  }
  return (
    <MotionView aria-hidden style={[atRest, flying]}>
      {props.children}
    </MotionView>
  )
})

/** A burst of copies of its content, each time `playing` turns true. */
export function Particles({
  playing = false,
  children,
  particleSize,
  count = 5,
  maxDuration = 600,
  direction = 'up',
  distanceFactor = 1.3,
  amplitudeFactor = 1,
  isChildrenDisplayed = true,
  withHapticFeedback = false,
}: ParticlesProps) {
  useEffect(() => {
    if (!playing || !withHapticFeedback) return undefined
    let timer: ReturnType<typeof setTimeout> | undefined
    function tap(left: number) {
      if (!(left > 0)) return
      haptics.play('light')
      timer = setTimeout(() => tap(left - 1), TAP_PAUSE)
    }
    tap(Math.min(count, MOST_TAPS))
    return () => clearTimeout(timer)
  }, [playing, withHapticFeedback, count, maxDuration])

  const burst = { playing, particleSize, maxDuration, direction, distanceFactor, amplitudeFactor }
  return (
    <View>
      {isChildrenDisplayed && children}
      {Array.from({ length: count }, (_, index) => (
        <Particle key={index} index={index} {...burst}>
          {children}
        </Particle>
      ))}
    </View>
  )
}
