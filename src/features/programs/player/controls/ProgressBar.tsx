import { useRef, type KeyboardEvent } from 'react'
import { Platform, StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { BaseText, Box, MotionView } from '@/design-system'
import { msToTimeString } from '@/foundation/durations'
import { useT } from '../../typed'
import { usePlayhead, type Playhead } from '../session/playhead'
import {
  formatRemainingTime,
  getExerciseDuration,
  getTotalTime,
  progressAtPoint,
  progressAtTime,
} from '../session/progress'
import type { ExerciseControlsProps } from './HealthProgramExerciseControls'

const GAP = 4
const STEP_MS = 5000
const KEY_STEPS: Record<string, number | undefined> = {
  ArrowRight: STEP_MS,
  ArrowUp: STEP_MS,
  ArrowLeft: -STEP_MS,
  ArrowDown: -STEP_MS,
  PageUp: 2 * STEP_MS,
  PageDown: -2 * STEP_MS,
  Home: -Infinity,
  End: Infinity,
}

type Props = Pick<ExerciseControlsProps, 'exercises' | 'durations' | 'playhead' | 'onWillSeek' | 'onSeek'>

/** One segment for each exercise. A drag shows the films on its way, and plays on from where it ends. */
export function ProgressBar({ exercises, durations, playhead, onWillSeek, onSeek }: Props) {
  const t = useT()
  const bar = useRef({ width: 0, left: 0 })
  // The editors' lengths: a film that loads under the finger doesn't move the segments.
  const shares = exercises.map(getExerciseDuration)
  const total = durations.reduce((sum, duration) => sum + duration, 0)
  const seconds = usePlayhead(playhead, (shown) => Math.floor(getTotalTime(durations, shown) / 1000))

  const targetOf = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    progressAtPoint(pageX - bar.current.left, { width: bar.current.width, gap: GAP, shares }, durations)
  const step = (by: number) =>
    onSeek(
      progressAtTime(durations, Math.min(Math.max(getTotalTime(durations, playhead.shown()) + by, 0), total)),
    )

  function onKeyDown(event: KeyboardEvent) {
    const by = KEY_STEPS[event.key]
    if (!by) return
    event.preventDefault()
    step(by)
  }

  return (
    <Box style={styles.row}>
      <View
        accessible
        tabIndex={0}
        {...(Platform.OS === 'web' ? { role: 'slider' } : { accessibilityRole: 'adjustable' })}
        aria-label={t('player:position')}
        aria-valuemin={0}
        aria-valuemax={Math.floor(total / 1000)}
        aria-valuenow={seconds}
        aria-valuetext={t('player:positionOf', {
          position: msToTimeString(seconds * 1000),
          duration: msToTimeString(total),
        })}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          step(nativeEvent.actionName === 'increment' ? 2 * STEP_MS : -2 * STEP_MS)
        }
        onKeyDown={onKeyDown}
        onLayout={({ nativeEvent }) => (bar.current.width = nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          bar.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX
          onWillSeek(targetOf(event))
        }}
        onResponderMove={(event) => onWillSeek(targetOf(event))}
        onResponderRelease={(event) => onSeek(targetOf(event))}
        onResponderTerminate={() => onSeek(playhead.shown())}
        style={styles.touchArea}
      >
        {shares.map((share, index) => (
          <View key={index} style={[styles.segment, { flexGrow: share }]}>
            <ProgressBarSegment index={index} playhead={playhead} />
          </View>
        ))}
      </View>
      <BaseText aria-hidden size="size14" color="white" style={styles.time}>
        {formatRemainingTime(seconds * 1000, total)}
      </BaseText>
    </Box>
  )
}

function ProgressBarSegment({ index, playhead }: { index: number; playhead: Playhead }) {
  const isSeeking = usePlayhead(playhead, () => playhead.isSeeking())
  const played = usePlayhead(playhead, ({ exerciseIndex, currentTime, duration }) => {
    if (exerciseIndex !== index) return exerciseIndex > index ? 1 : 0
    return duration ? currentTime / duration : 0
  })
  return (
    <MotionView
      style={[
        styles.fill,
        { transform: [{ scaleX: played }] },
        // From one report to the next. A finger is followed at once.
        !isSeeking && {
          transitionProperty: 'transform',
          transitionDuration: 250,
          transitionTimingFunction: 'linear',
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  touchArea: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    borderRadius: 12,
    cursor: 'pointer',
    outlineColor: 'white',
    ...(Platform.OS === 'web' && { touchAction: 'none', userSelect: 'none' }),
  },
  segment: {
    flexBasis: 0,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: '#ffffff66',
    pointerEvents: 'none',
  },
  fill: { position: 'absolute', inset: 0, backgroundColor: 'white', transformOrigin: 'left' },
  time: { minWidth: 44, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
