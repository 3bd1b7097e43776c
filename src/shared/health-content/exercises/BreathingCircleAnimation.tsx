import { useEffect, useEffectEvent, useRef, useState, type Dispatch, type SetStateAction } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BreathingSequenceStep } from '@/api-sdk/content/exercises'
import {
  baseNumber,
  Box,
  isSmallScreen,
  MotionView,
  Screen,
  Text,
  type Color,
  type Sx,
} from '@/design-system'
import { msToTimeString } from '@/foundation/durations'
import { useInterval } from '@/foundation/hooks'
import { useKeepAwake } from '@/platform/keepAwake'
import { Say } from '@/shared/common-mobile/chat/Say'
import { useT } from '../typed'
import { getCurrentStep, getTotalTime, type CurrentBreathingStep } from './breathingTime'
import { ExercisePlayPauseButton } from './ExercisePlayPauseButton'
import { useAnimations } from './useAnimations'
import { useIsSeen } from './useIsSeen'

const TICK_MS = 1000

export type ExerciseEventName = 'started' | 'paused' | 'resumed' | 'completed'
/** Both times are in seconds. */
export type OnExerciseEvent = (name: ExerciseEventName, timePassed: number, totalTime: number) => void

interface Props {
  loops: readonly BreathingSequenceStep[]
  onBreathingExerciseEvent: OnExerciseEvent
  textColor?: Color
  autoPlay?: boolean
  /** In milliseconds. */
  timePassed: number
  setTimePassed: Dispatch<SetStateAction<number>>
}

const instructions = {
  inhale: 'commonMobile:breathing.instruction.inhale',
  inhaleHold: 'commonMobile:breathing.instruction.hold',
  exhale: 'commonMobile:breathing.instruction.exhale',
  exhaleHold: 'commonMobile:breathing.instruction.hold',
} as const

/** The face of a breathing exercise. It counts the seconds, and its parent keeps them. */
export function BreathingCircleAnimation({
  loops,
  onBreathingExerciseEvent,
  textColor = 'white',
  autoPlay = false,
  timePassed,
  setTimePassed,
}: Props) {
  const t = useT()
  const [wish, setWish] = useState<'idle' | 'play' | 'pause'>(autoPlay ? 'play' : 'idle')
  const hasStarted = useRef(false)
  const totalTime = getTotalTime(loops)
  const isFinished = timePassed >= totalTime
  // It waits while another screen or the lock covers it.
  const isRunning = useIsSeen() && wish === 'play'
  const isPlaying = isRunning && !isFinished
  const currentStep = getCurrentStep(loops, timePassed, wish !== 'idle')

  const report = (name: ExerciseEventName) =>
    onBreathingExerciseEvent(name, timePassed / 1000, totalTime / 1000)

  function start() {
    if (!hasStarted.current) report('started')
    hasStarted.current = true
  }
  function toggle() {
    if (!isPlaying) start()
    setWish(isPlaying ? 'pause' : 'play')
    report(isPlaying ? 'paused' : 'resumed')
  }

  const startByItself = useEffectEvent(start)
  useEffect(() => {
    if (isRunning) startByItself()
  }, [isRunning])
  const complete = useEffectEvent(() => report('completed'))
  useEffect(() => {
    if (isFinished) complete()
  }, [isFinished])
  useInterval(() => setTimePassed((time) => time + TICK_MS), isPlaying ? TICK_MS : null)
  useKeepAwake(isPlaying)

  function instruct(step: CurrentBreathingStep | undefined) {
    if (isFinished) return ''
    if (!step) return t('commonMobile:breathing.instruction.start')
    return t(instructions[step.type], { time: Math.ceil(step.remainingTime / 1000) })
  }
  const instruction = instruct(currentStep)
  /** Where the step ends tells it from any other. */
  const stepKey = currentStep && timePassed + currentStep.remainingTime

  return (
    <>
      <Box sx={face}>
        <Text size="size18" color={textColor} textAlign="center">
          {msToTimeString(totalTime - timePassed)}
        </Text>
        <View style={styles.disc}>
          <Circle key={stepKey} currentStep={currentStep} isPlaying={isPlaying} />
        </View>
        <Text size="size16" color={textColor} textAlign="center" sx={instructionText}>
          {instruction}
        </Text>
      </Box>
      {/* A screen reader hears each step once, not the seconds. */}
      <View role="status" style={styles.unseen}>
        {isPlaying && instruction ? <Say key={stepKey} words={instruction} /> : null}
      </View>
      <Screen.FixedContent width="fill" style={styles.control}>
        <ExercisePlayPauseButton isPlaying={isPlaying} disabled={isFinished} onPress={toggle} />
      </Screen.FixedContent>
    </>
  )
}

function Circle(props: Parameters<typeof useAnimations>[0]) {
  return <MotionView style={[styles.circle, useAnimations(props)]} />
}

const EDGE = isSmallScreen ? 200 : 240
const face: Sx = { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 40 }
const instructionText: Sx = { width: 300, minHeight: 24, opacity: 0.88 }

const styles = StyleSheet.create({
  disc: { width: EDGE, height: EDGE, borderRadius: 120, backgroundColor: 'rgba(255, 255, 255, 0.12)' },
  circle: { flex: 1, borderRadius: 120, backgroundColor: 'white' },
  unseen: { position: 'absolute', bottom: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0 },
  control: { alignItems: 'center', paddingHorizontal: baseNumber * (isSmallScreen ? 1 : 2) },
})
