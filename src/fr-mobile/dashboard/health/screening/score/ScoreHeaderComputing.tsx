/*
 * Shows a title and passing messages over the place of the real title while the scores are worked
 * out. It lies outside the layout and takes no presses, so whatever is under it can still be
 * pressed.
 */
import { Box, MotionView, Screen, type MotionStyle } from '@/design-system'
import { useT } from '../../../../typed'
import { ComputationMessages } from './ComputationMessages'
import type { ComputationStep } from './computation'

/**
 * Moves up as it fades, over the same 300 ms in which the scores slide in.
 */
const leaving: MotionStyle = {
  animationName: {
    from: { opacity: 1, transform: [{ translateY: 0 }] },
    to: { opacity: 0, transform: [{ translateY: -24 }] },
  },
  animationDuration: 300,
  animationTimingFunction: 'ease-in',
}

/** Stands where the title will be, and says what the member waits for. */
export function ScoreHeaderComputing({ step }: { step: ComputationStep }) {
  const t = useT()
  // The resting opacity is 0 as well, so the header stays unseen when the animation ends. Its
  // three messages share 7500 ms, 2500 each.
  const isLeaving = step === 'revealing'
  return (
    <MotionView
      aria-hidden={isLeaving}
      style={[
        {
          position: 'absolute',
          top: 0,
          left: 0,
          right: 0,
          opacity: isLeaving ? 0 : 1,
          pointerEvents: 'none',
        },
        isLeaving && leaving,
      ]}
    >
      <Screen.Title noMarginBottom title={t('app:lifestyleScreeningScoreScreen.computing.title')} />
      <Box sx={{ paddingHorizontal: '$px16', marginTop: '$px8' }}>
        <ComputationMessages
          totalDuration={7500}
          messages={[
            t('app:lifestyleScreeningScoreScreen.computing.first'),
            t('app:lifestyleScreeningScoreScreen.computing.second'),
            t('app:lifestyleScreeningScoreScreen.computing.third'),
          ]}
        />
      </Box>
    </MotionView>
  )
}
