import { useState } from 'react'
import { StyleSheet, View, type LayoutRectangle } from 'react-native'
import { colors, MotionView, useReducedMotion, type MotionStyle } from '@/design-system'
import { sample, tenths } from '@/design-system/motion/keyframes'
import { burstDuration, getAnimationPropsForConfetti, poseAt, type ConfettiConfig } from './flight'

const DEFAULTS: ConfettiConfig = {
  count: 60,
  delayRange: [0, 400],
  xSpawnRange: [0.1, 0.9],
  ySpawnRange: [1, 1.05],
  ascendingDurationRange: [800, 1400],
  ascendingXOffsetRange: [-60, 60],
  hoveringDurationRange: [200, 500],
  descendingDurationRange: [2500, 4000],
  colors: [colors.action500, colors.warning300, colors.pink500, colors.positive500],
  shapes: [
    { width: 8, height: 14, borderRadius: 2 },
    { width: 10, height: 10, borderRadius: 5 },
    { width: 12, height: 12, borderTopLeftRadius: 12 },
  ],
}

const STEPS = 50

/** The whole flight is worked out once and handed over as keyframes, so no script runs while it plays. */
function drawFlight({ width, height }: LayoutRectangle, config: ConfettiConfig): MotionStyle {
  const piece = getAnimationPropsForConfetti(width, height, config)
  const duration = burstDuration(config)
  const animationName = sample(STEPS, (progress) => {
    const { x, y, angle, opacity } = poseAt(progress * duration, piece)
    const turn = `${tenths(angle)}deg`
    return {
      opacity,
      transform: [
        { translateX: tenths(x) },
        { translateY: tenths(y) },
        { rotateZ: turn },
        { rotateX: turn },
        { scale: piece.scale },
      ],
    }
  })
  return {
    ...piece.shape,
    position: 'absolute',
    opacity: 0,
    backgroundColor: piece.color,
    animationName,
    animationDuration: duration,
    animationTimingFunction: 'linear',
  }
}

interface PieceProps {
  containerLayout: LayoutRectangle
  config: ConfettiConfig
  paused: boolean
}

function Confetti({ containerLayout, config, paused }: PieceProps) {
  const [flight] = useState(() => drawFlight(containerLayout, config))
  return <MotionView style={[flight, { animationPlayState: paused ? 'paused' : 'running' }]} />
}

/** One burst over its parent. It takes no touches, and shows nothing with reduced motion. */
export function ConfettiLayer({
  config,
  paused = false,
}: {
  config?: Partial<ConfettiConfig>
  paused?: boolean
}) {
  const [layout, setLayout] = useState<LayoutRectangle>()
  if (useReducedMotion()) return null
  const whole = { ...DEFAULTS, ...config }
  return (
    <View
      aria-hidden
      style={[StyleSheet.absoluteFill, { pointerEvents: 'none', overflow: 'hidden' }]}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
    >
      {layout &&
        Array.from({ length: whole.count }, (_, index) => (
          <Confetti key={index} containerLayout={layout} config={whole} paused={paused} />
        ))}
    </View>
  )
}
