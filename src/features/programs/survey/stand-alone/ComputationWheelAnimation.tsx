import { useEffect, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { colors, useReducedMotion } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { Rect, Svg } from '@/platform/Svg'

interface Props {
  /** From 0 to 1. The caller drives it. */
  computingProgress: Animated.Value
  /** Comes shortly before the end, so that the next page is there in time. */
  onComputingDone(): void
  disableZoom?: boolean
  /** Drawn over the wheel, which then stands in the middle. */
  children?: ReactNode
}

const DONE_AT = 0.9
const TURNS = 3
const STEPS = 48
const steps = Array.from({ length: STEPS + 1 }, (_, step) => step / STEPS)
/** Three beats, between its own size and a fifth more. */
const breath = steps.map((progress) => 1.1 + 0.1 * Math.sin(progress * 2 * TURNS * Math.PI))

/** Turns and breathes while an answer is worked out, and at last grows over the page. */
export function ComputationWheelAnimation({
  computingProgress: progress,
  onComputingDone,
  disableZoom = false,
  children,
}: Props) {
  const isMotionReduced = useReducedMotion()
  const latest = useLatest(onComputingDone)
  const [transform] = useState(() => {
    const zoom = { inputRange: [0, DONE_AT, 1], outputRange: [1, 1, disableZoom ? 1 : 3] }
    const scale = Animated.multiply(
      progress.interpolate({ inputRange: steps, outputRange: breath }),
      progress.interpolate(zoom),
    )
    const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${TURNS * 360}deg`] })
    return [{ rotate }, { scale }]
  })

  useEffect(() => {
    let isDone = false
    const id = progress.addListener(({ value }) => {
      const wasDone = isDone
      isDone = value > DONE_AT
      if (isDone && !wasDone) latest.current()
    })
    return () => progress.removeListener(id)
  }, [progress, latest])

  return (
    <View style={[styles.area, children ? styles.middle : undefined]}>
      <Animated.View aria-hidden style={[styles.wheel, !isMotionReduced && { transform }]}>
        <ComputationWheel />
      </Animated.View>
      {children ? <View style={styles.content}>{children}</View> : null}
    </View>
  )
}

const hues = [colors.action300, colors.blue300, colors.teal300, colors.positive300]
const petals = [...hues, colors.yellow300, colors.warning300, colors.pink300, colors.pink500].map(
  (color, index) => ({ color, angle: index * 45 }),
)

/** It fills what holds it. */
export const ComputationWheel = () => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100">
    {petals.map(({ angle, color }) => (
      <Rect
        key={angle}
        x="40"
        y="10"
        width="20"
        height="36"
        rx="10"
        fill={color}
        transform={`rotate(${angle} 50 50)`}
      />
    ))}
  </Svg>
)

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', overflow: 'hidden', borderRadius: 9999 },
  middle: { justifyContent: 'center' },
  wheel: { width: '100%', aspectRatio: 1 },
  content: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
