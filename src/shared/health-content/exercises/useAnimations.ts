/*
 * Turns the current breathing step into a style for the circle: it grows, shrinks or holds still.
 * Without a step it stays small and faint.
 */
import { useState } from 'react'
import type { MotionStyle } from '@/design-system'
import type { CurrentBreathingStep } from './breathingTime'

const EMPTY = { transform: [{ scale: 0.333 }], opacity: 0.1 }
const FULL = { transform: [{ scale: 1 }], opacity: 0.7 }

/**
 * The end look is spread in beside the keyframes, so the style itself already says where the
 * movement arrives.
 */
const growing: MotionStyle = { ...FULL, animationName: { from: EMPTY, to: FULL } }
const shrinking: MotionStyle = { ...EMPTY, animationName: { from: FULL, to: EMPTY } }
const looks: Record<CurrentBreathingStep['type'], MotionStyle> = {
  inhale: growing,
  inhaleHold: FULL,
  exhale: shrinking,
  exhaleHold: EMPTY,
}

interface Breath {
  currentStep: CurrentBreathingStep | undefined
  isPlaying: boolean
}

/** How the circle moves during one step: mount what uses it anew for the next. A pause holds it where it is. */
export function useAnimations({ currentStep, isPlaying }: Breath): MotionStyle {
  // Keeps the time that remained at mounting. `remainingTime` shrinks as the step goes on, and a
  // duration that followed it would change the running animation.
  const [duration] = useState(currentStep?.remainingTime)
  if (!currentStep) return EMPTY
  const look = looks[currentStep.type]
  // The holds have no keyframes, so they need neither a duration nor a play state.
  if (!look.animationName) return look
  return {
    ...look,
    animationDuration: duration,
    animationTimingFunction: 'ease-in-out',
    animationFillMode: 'both',
    animationPlayState: isPlaying ? 'running' : 'paused',
  }
}
