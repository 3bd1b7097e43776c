import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StandaloneBreathingExerciseRecord } from '@/api-sdk/content/exercises'
import { BreathingCircleAnimation, type OnExerciseEvent } from './BreathingCircleAnimation'
import { getTotalTime } from './breathingTime'
import { ExerciseContent, ExercisePage, ExerciseTitle, type PlayerProps } from './ExercisePage'
import { RiveAnimation } from './RiveAnimation'
import { useLargestPart } from './useLargestPart'

interface Props extends PlayerProps {
  exercise: StandaloneBreathingExerciseRecord
  onBreathingExerciseEvent?: OnExerciseEvent
}

/** A breathing exercise on a page of its own. */
export function BreathingExercise({ exercise, animation, showBack, showClose, onSkip, ...player }: Props) {
  return (
    <ExercisePage {...{ exercise, showBack, showClose, onSkip }}>
      {animation && <RiveAnimation source={animation} style={styles.background} />}
      <ExerciseContent>
        <ExerciseTitle>{exercise.title}</ExerciseTitle>
        <TimedBreathing exercise={exercise} {...player} />
      </ExerciseContent>
    </ExercisePage>
  )
}

/** All that is drawn again each second. */
function TimedBreathing({
  exercise,
  autoPlay,
  onBreathingExerciseEvent = () => {},
  onMaxProgress,
}: Pick<Props, 'exercise' | 'autoPlay' | 'onBreathingExerciseEvent' | 'onMaxProgress'>) {
  const [timePassed, setTimePassed] = useState(0)
  const totalTime = getTotalTime(exercise.breathingSequence)
  useLargestPart(exercise, totalTime ? Math.min(1, timePassed / totalTime) : 0, onMaxProgress)
  return (
    <BreathingCircleAnimation
      loops={exercise.breathingSequence}
      {...{ autoPlay, timePassed, setTimePassed, onBreathingExerciseEvent }}
    />
  )
}

const styles = StyleSheet.create({ background: { position: 'absolute', inset: 0, pointerEvents: 'none' } })
