import { Box } from '@/design-system'
import type { DatoContentProgress } from '@/shared/health-content/progress/storedProgress'

const EXERCISES = ['StandaloneBreathingExerciseRecord', 'StandaloneMeditationExerciseRecord']

/** The filled part, from 0 to 1. Exercises are done anew each time, so they show none. */
export function progressToShow(progress: DatoContentProgress | null | undefined) {
  if (!progress || EXERCISES.includes(progress.contentType)) return undefined
  return progress.firstCompletedAt ? 1 : progress.progressPct
}

const filled = (isFilled: boolean) => (isFilled ? '$indigo500' : undefined)

interface Props {
  progress: DatoContentProgress | null | undefined
  /** "md" for a picture as wide as the page. */
  variant?: 'sm' | 'md'
}

/** Along the lower edge of a picture. Its round corners hide the ends, so these are filled as a whole. */
export function ContentCardProgressBar({ progress, variant = 'sm' }: Props) {
  const value = progressToShow(progress)
  if (value === undefined) return null
  const [height, end] = variant === 'sm' ? [4, 12] : [6, 16]
  return (
    <Box
      testID="content-progress"
      sx={{ position: 'absolute', left: 0, right: 0, bottom: 0, height, flexDirection: 'row' }}
    >
      <Box sx={{ width: end, backgroundColor: filled(value > 0) }} />
      <Box sx={{ flex: 1 }}>
        <Box sx={{ width: `${Math.min(value, 1) * 100}%`, height, backgroundColor: filled(true) }} />
      </Box>
      <Box sx={{ width: end, backgroundColor: filled(value >= 1) }} />
    </Box>
  )
}
