/*
 * Plays a meditation's sound behind either a programme's animation or the plain rings, and reports
 * its progress. The outer component draws the page, and the inner one holds the track, so the
 * ticking time redraws only the inner part. `useTrack` supplies the state from which everything
 * else follows: the remaining time, the button, the reports, the stored progress and the notice
 * after a failure.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { StandaloneMeditationExerciseRecord } from '@/api-sdk/content/exercises'
import { Box } from '@/design-system'
import { useKeepAwake } from '@/platform/keepAwake'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../typed'
import type { OnExerciseEvent } from './BreathingCircleAnimation'
import { getMillisecondsToHoursMinutesSeconds } from './breathingTime'
import { ExerciseContent, ExercisePage, ExerciseTitle, type PlayerProps } from './ExercisePage'
import { MeditationAnimationRings } from './MeditationAnimationRings'
import { MeditationAnimationRive } from './MeditationAnimationRive'
import { useLargestPart } from './useLargestPart'
import { useTrack } from './useTrack'

interface Props extends PlayerProps {
  exercise: StandaloneMeditationExerciseRecord
  onMeditationExerciseEvent?: OnExerciseEvent
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

function writeTime(secondsLeft: number) {
  // Rounds to whole seconds before splitting, so 59.6 becomes 01:00 and not 00:60. Hours appear
  // only when there are any: 3661 gives 01:01:01.
  const { hours, minutes, seconds } = getMillisecondsToHoursMinutesSeconds(Math.round(secondsLeft) * 1000)
  return [...(hours ? [hours] : []), minutes, seconds].map(twoDigits).join(':')
}

/** A spoken meditation on a page of its own. */
export function MeditationExercise({ showBack, showClose, onSkip, ...player }: Props) {
  return (
    <ExercisePage exercise={player.exercise} {...{ showBack, showClose, onSkip }}>
      <MeditationPlayer {...player} />
    </ExercisePage>
  )
}

/** All that is drawn again each second. */
function MeditationPlayer({
  exercise,
  animation,
  autoPlay = false,
  onMeditationExerciseEvent,
  onMaxProgress,
}: Omit<Props, 'showBack' | 'showClose' | 'onSkip'>) {
  const t = useT()
  // With an animation the sound waits for `onReady`. The state lives here, above the failure
  // notice, so a retry doesn't wait for the introduction again.
  const [isReady, setIsReady] = useState(!animation)
  const track = useTrack(exercise.audio.url, { autoPlay, mayStart: isReady })
  const { hasStarted, isFinished, position, duration } = track
  // An unknown duration counts as no progress, which avoids dividing by zero. The hooks stand
  // above the early return, so a failure doesn't count as leaving.
  useLargestPart(exercise, duration ? Math.min(1, position / duration) : 0, onMaxProgress)
  useKeepAwake(track.isPlaying && !track.hasFailed)

  // Reads the position and duration of the moment without making them dependencies, or the effects
  // below would report again at every tick.
  const report = useEffectEvent((name: 'started' | 'completed') =>
    onMeditationExerciseEvent?.(name, position, duration),
  )
  useEffect(() => {
    if (hasStarted) report('started')
  }, [hasStarted])
  useEffect(() => {
    if (isFinished) report('completed')
  }, [isFinished])

  if (track.hasFailed) {
    return (
      <ExerciseContent>
        <ExerciseTitle>{exercise.title}</ExerciseTitle>
        <Box sx={{ padding: '$px16' }}>
          <IncompleteNotice message={t('exercises:trackFailed')} onRetry={track.retry} />
        </Box>
      </ExerciseContent>
    )
  }

  // Until the track's length is known, the place of the time holds the loading text or the
  // duration as the content gives it.
  const beforeLoading = track.isStarting ? t('exercises:loading') : exercise.duration
  const face = {
    remainingTime: duration ? writeTime(duration - position) : beforeLoading,
    isPlaying: track.isPlaying || track.isStarting,
    isFinished,
    onTogglePlay: track.toggle,
  }
  if (animation) {
    return (
      <MeditationAnimationRive
        {...face}
        animation={animation}
        onReady={() => setIsReady(true)}
        onSkipDebug={() => __DEV__ && track.seekBy(duration - position - 5)}
      />
    )
  }
  return (
    <ExerciseContent>
      <MeditationAnimationRings
        {...face}
        title={exercise.title}
        contentColor="white"
        onSeekRelative={track.seekBy}
      />
    </ExerciseContent>
  )
}
