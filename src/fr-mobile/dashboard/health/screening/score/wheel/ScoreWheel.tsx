import { StyleSheet, useWindowDimensions } from 'react-native'
import { Box, Loader, Motion, MotionView, screenHorizontalPadding, type MotionStyle } from '@/design-system'
import { ComputationWheel } from '@/features/programs/survey/stand-alone/ComputationWheelAnimation'
import type { SurveyScore } from '../../survey/types'
import type { ComputationStep } from '../computation'
import { ScoreWheelChart } from './ScoreWheelChart'

const MOST_SIZE = 335

const turning: MotionStyle = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 2700,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
}

// The cards are read first: the wheel turns on beside them, and then gives way to the chart.
const givingWay = (opacity: number): MotionStyle => ({
  animationName: { '0%': { opacity: 1 - opacity }, '50%': { opacity: 1 - opacity }, '100%': { opacity } },
  animationDuration: 8000,
  animationTimingFunction: 'linear',
})

interface Props {
  score: SurveyScore
  step: ComputationStep
}

/** The scores as a picture. Screen readers have them from the cards. */
export function ScoreWheel({ score, step }: Props) {
  const { width } = useWindowDimensions()
  const size = Math.min(MOST_SIZE, width - 2 * screenHorizontalPadding)
  const isLoading = step === 'loading'
  const isRevealing = step === 'revealing'
  return (
    <Box aria-hidden sx={{ width: size, height: size, alignSelf: 'center' }}>
      <MotionView style={[{ opacity: isLoading ? 0 : 1 }, isRevealing && givingWay(1)]}>
        <ScoreWheelChart score={score} size={size} />
      </MotionView>
      {step !== 'done' && (
        <MotionView
          style={[StyleSheet.absoluteFill, { opacity: isLoading ? 1 : 0 }, isRevealing && givingWay(0)]}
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
