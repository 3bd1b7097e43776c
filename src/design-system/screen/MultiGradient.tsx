import { useEffect, useState } from 'react'
import { useInterval } from '@/foundation/hooks'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { useReducedMotion } from '../motion/useReducedMotion'
import { Gradient, type GradientProps } from './Gradient'

export interface MultiGradientProps {
  variants: readonly GradientProps['variant'][]
  durationPerVariant?: number
  transitionDuration?: number
  animated?: boolean
}

const layer: MotionStyle = { position: 'absolute', inset: 0, pointerEvents: 'none' }
const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } }

/** Goes round several gradients: each fades in over the one before. */
export function MultiGradient({
  variants,
  durationPerVariant = 8000,
  transitionDuration = 5000,
  animated = true,
}: MultiGradientProps) {
  const [turn, setTurn] = useState(0)
  const [settledTurn, setSettledTurn] = useState(0)
  const isCycling = !useReducedMotion() && animated && variants.length > 1
  useInterval(() => setTurn(turn + 1), isCycling ? durationPerVariant + transitionDuration : null)
  useEffect(() => {
    const timer = setTimeout(() => setSettledTurn(turn), transitionDuration)
    return () => clearTimeout(timer)
  }, [turn, transitionDuration])

  return (settledTurn === turn ? [turn] : [turn - 1, turn]).map((shown) => (
    <MotionView
      key={shown}
      style={[layer, shown > 0 && { animationName: fadeIn, animationDuration: transitionDuration }]}
    >
      <Gradient variant={variants[shown % variants.length] ?? ''} animated={animated} />
    </MotionView>
  ))
}
