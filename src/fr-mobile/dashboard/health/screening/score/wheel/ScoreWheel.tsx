/*
 * Shows the wheel of scores and, until the step is "done", a turning picture with a loader on top
 * of it. Both layers are mounted while loading and revealing, so one can fade into the other
 * without a change of layout.
 */
import { StyleSheet, useWindowDimensions } from 'react-native'
import {
  Box,
  Loader,
  Motion,
  MotionView,
  screenHorizontalPadding,
  turningOnceIn,
  type MotionStyle,
} from '@/design-system'
import { ComputationWheel } from '@/features/programs/survey/stand-alone/ComputationWheelAnimation'
import type { ComputedScore } from '../computation'
import { ScoreWheelChart } from './ScoreWheelChart'

const MOST_SIZE = 335

const turning = turningOnceIn(2700)

/**
 * Without a fill mode the animated opacity holds for its 400 ms only. The plain opacity beside it
 * must therefore equal `to`, or the layer would jump back at the end.
 */
const fading = (from: number, to: number): MotionStyle => ({
  animationName: { from: { opacity: from }, to: { opacity: to } },
  animationDuration: 400,
  animationTimingFunction: 'linear',
})

/** The scores as a picture. Screen readers have them from the cards. */
export function ScoreWheel({ score, step }: ComputedScore) {
  const { width } = useWindowDimensions()
  // A wide screen gets 335, a narrow one its width less the padding on both sides.
  const size = Math.min(MOST_SIZE, width - 2 * screenHorizontalPadding)
  const isLoading = step === 'loading'
  const isRevealing = step === 'revealing'
  return (
    <Box aria-hidden sx={{ width: size, height: size, alignSelf: 'center' }}>
      <MotionView style={[{ opacity: isLoading ? 0 : 1 }, isRevealing && fading(0, 1)]}>
        <ScoreWheelChart score={score} size={size} isMoving={isRevealing} />
      </MotionView>
      {step !== 'done' && (
        <MotionView
          style={[StyleSheet.absoluteFill, { opacity: isLoading ? 1 : 0 }, isRevealing && fading(1, 0)]}
        >
          <Motion.Pulse pulseOpacity={false} duration={1350} minValue={0.8} maxValue={1}>
            <MotionView style={[{ width: size, height: size }, turning]}>
              <ComputationWheel />
            </MotionView>
          </Motion.Pulse>
          <Loader style={StyleSheet.absoluteFill} />
        </MotionView>
      )}
    </Box>
  )
}
