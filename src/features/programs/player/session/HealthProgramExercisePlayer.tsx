import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { StatusBar } from 'expo-status-bar'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { Box, Screen } from '@/design-system'
import { useInsets } from '@/design-system/screen/surroundings'
import type { TrackingData } from '@/shared/common-mobile/tracking/TrackingProvider'
import { VideoFailure } from '@/shared/health-content/video/VideoFailure'
import { logger } from '../../logger'
import type { HealthProgram, HealthProgramTask } from '../../program/HealthProgram'
import { ExerciseSession } from './ExerciseSession'
import { getExerciseDuration, startOf } from './progress'

export interface ExercisePlayerProps {
  exercises: HealthProgramExerciseRecord[]
  /** What every tracked event carries. */
  trackingData: TrackingData
  /** With both, the member is asked at the end whether the day is done. */
  program?: HealthProgram
  task?: HealthProgramTask
  onComplete(): void
}

/** Exercises on film, one after the other, over the whole screen. */
export function HealthProgramExercisePlayer(props: ExercisePlayerProps) {
  const { top } = useInsets()
  const [attempt, setAttempt] = useState(() => ({
    start: startOf(props.exercises.map(getExerciseDuration), 0),
    hasFailed: false,
  }))

  return (
    <Box sx={{ flex: 1, backgroundColor: '$grey900' }}>
      <StatusBar style="light" />
      {attempt.hasFailed ? (
        <VideoFailure onRetry={() => setAttempt({ ...attempt, hasFailed: false })} />
      ) : (
        <ExerciseSession
          {...props}
          start={attempt.start}
          onFailure={(error, start) => {
            // Not the exercise: it tells what the member suffers from.
            logger.warn('Unable to play video', { error })
            setAttempt({ start, hasFailed: true })
          }}
        />
      )}
      <Box style={[styles.wayOut, { top: Math.max(top, 8) }]}>
        <Screen.BackButton visual="Close" />
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({ wayOut: { position: 'absolute', left: 16 } })
