import { Box } from '@/design-system'
import type { DatoContentProgress } from '@/shared/health-content/progress/storedProgress'

const EXERCISES = ['StandaloneBreathingExerciseRecord', 'StandaloneMeditationExerciseRecord']

/** The filled part, from 0 to 1. Exercises are done anew each time, so they show none. */
export function progressToShow(progress: DatoContentProgress | null | undefined) {
  if (!progress || EXERCISES.includes(progress.contentType)) return undefined
  return progress.firstCompletedAt ? 1 : progress.progressPct
}

const filled = (isFilled: boolean) => (isFilled ? '$indigo500' : undefined)

/** Along the lower edge of a picture. Its round corners hide the ends, so these are filled as a whole. */
export function ContentCardProgressBar({ progress }: { progress: DatoContentProgress | null | undefined }) {
  const value = progressToShow(progress)
  if (value === undefined) return null
  return (
    <Box
      testID="content-progress"
      sx={{ position: 'absolute', left: 0, right: 0, bottom: 0, height: 4, flexDirection: 'row' }}
    >
      <Box sx={{ width: 12, backgroundColor: filled(value > 0) }} />
      <Box sx={{ flex: 1 }}>
        <Box sx={{ width: `${Math.min(value, 1) * 100}%`, height: 4, backgroundColor: filled(true) }} />
      </Box>
      <Box sx={{ width: 12, backgroundColor: filled(value >= 1) }} />
    </Box>
  )
}
