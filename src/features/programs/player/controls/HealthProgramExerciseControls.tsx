import { useEffect, useState, type FocusEvent } from 'react'
import { Platform, StyleSheet } from 'react-native'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { Box, Icon, PressArea, useScreenReader } from '@/design-system'
import { FadingControls, TouchLayer } from '@/shared/health-content/video/TouchLayer'
import { useT } from '../../typed'
import type { Playhead } from '../session/playhead'
import type { ExerciseProgress } from '../session/progress'
import { TitleAndProgressBar } from './TitleAndProgressBar'

const HIDE_AFTER_MS = 2000

export interface ExerciseControlsProps {
  exercises: HealthProgramExerciseRecord[]
  /** Of each exercise's film, in milliseconds. */
  durations: readonly number[]
  playhead: Playhead
  isPaused: boolean
  isMusicEnabled: boolean
  onPlay(): void
  onPause(): void
  /** The finger is still on the bar. */
  onWillSeek(target: ExerciseProgress): void
  onSeek(target: ExerciseProgress): void
  /** Without music there is nothing to switch. */
  onMusicToggled?(): void
}

/** A press with the mouse moves the focus too, and a new page's title gets it: nobody steers by those. */
function isSteering({ target }: { target: unknown }) {
  if (Platform.OS !== 'web') return true
  const element = target as HTMLElement
  return element.tabIndex === 0 && element.matches(':focus-visible')
}

/** They stay while the session is paused, and for whoever uses a keyboard or a screen reader. */
function useVisibility({ isPaused, isMusicEnabled }: ExerciseControlsProps) {
  const hasScreenReader = useScreenReader()
  const [hasFocus, setHasFocus] = useState(false)
  const [last, setLast] = useState({ isPaused, isMusicEnabled })
  // A new record starts the time afresh.
  const [touch, setTouch] = useState({ isAwake: isPaused, stays: isPaused })
  if (last.isPaused !== isPaused || last.isMusicEnabled !== isMusicEnabled) {
    setLast({ isPaused, isMusicEnabled })
    setTouch({ isAwake: isPaused || touch.isAwake, stays: isPaused })
  }

  useEffect(() => {
    if (!touch.isAwake || touch.stays) return
    const timer = setTimeout(() => setTouch({ isAwake: false, stays: false }), HIDE_AFTER_MS)
    return () => clearTimeout(timer)
  }, [touch])

  return {
    isVisible: touch.isAwake || hasScreenReader || hasFocus,
    wake: () => setTouch({ isAwake: true, stays: false }),
    focus: {
      onFocus: (event: FocusEvent | { target: unknown }) => setHasFocus(isSteering(event)),
      onBlur: () => setHasFocus(false),
    },
  }
}

/** What lies over a session's films: play in the middle, the title, the music and the bar at the foot. */
export function HealthProgramExerciseControls(props: ExerciseControlsProps) {
  const t = useT()
  const { isPaused, onPlay, onPause } = props
  const { isVisible, wake, focus } = useVisibility(props)

  return (
    <TouchLayer onTouch={wake}>
      <Box style={styles.middle}>
        <FadingControls {...focus} isVisible={isVisible} slide={15}>
          <PressArea
            aria-label={t(isPaused ? 'player:play' : 'player:pause')}
            onPress={isPaused ? onPlay : onPause}
            sx={{ backgroundColor: '$white', shadowPreset: 'sm', pressStyle: { opacity: 0.8 } }}
            style={styles.play}
          >
            <Icon visual={isPaused ? 'Play' : 'Pause'} size="size40" color="grey900" />
          </PressArea>
        </FadingControls>
      </Box>
      <FadingControls {...focus} isVisible={isVisible} slide={100}>
        <TitleAndProgressBar {...props} />
      </FadingControls>
    </TouchLayer>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  play: { width: 64, height: 64, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
})
