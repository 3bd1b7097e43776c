/*
 * Runs a session of exercises: a demo may cover a film, the film plays with its music, and an end
 * card or `onComplete` follows the last one. Positions come up from the film through
 * `followProgress` into the playhead, which controls and tracking read; jumps go down through
 * `open` and the seeker. The film runs only while neither `isPaused` nor `isCovered` holds it. A
 * failure goes to the parent with the place it happened, so that another attempt can begin there.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Box, Loader } from '@/design-system'
import { useKeepAwake } from '@/platform/keepAwake'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useIsSeen } from '@/shared/health-content/exercises/useIsSeen'
import { HealthProgramExerciseControls } from '../controls/HealthProgramExerciseControls'
import { createSeeker } from './createSeeker'
import { HealthProgramExerciseDemoOverlay } from './HealthProgramExerciseDemoOverlay'
import { HealthProgramExerciseDoneOverlay } from './HealthProgramExerciseDoneOverlay'
import type { ExercisePlayerProps } from './HealthProgramExercisePlayer'
import { HealthProgramExerciseVideoPlayer, type SessionFilm } from './HealthProgramExerciseVideoPlayer'
import { createPlayhead, usePlayhead } from './playhead'
import { getExerciseDuration, startOf, type ExerciseProgress } from './progress'
import { useMusic } from './useMusic'

interface Props extends ExercisePlayerProps {
  /**
   * Read on the first render only: a later change of this prop moves nothing.
   */
  start: ExerciseProgress
  onFailure(error: unknown, at: ExerciseProgress): void
}

/** A line that is lost doesn't always make a film fail: it just stands still. */
const PATIENCE_MS = 30_000

/** Leads through the exercises: their demos, their films with the music, and what comes at the end. */
export function ExerciseSession({ exercises, trackingData, program, task, start, ...on }: Props) {
  const { trackEvent } = useTracking()
  const film = useRef<SessionFilm>(null)
  const [playhead] = useState(() => createPlayhead(start))
  const [seek] = useState(() => createSeeker(playhead))
  const seekToProgress = (target: ExerciseProgress, isPanning = false) =>
    void seek(film.current, target, isPanning)
  const [durations, setDurations] = useState(() => exercises.map(getExerciseDuration))
  // Only the very beginning of an exercise brings its demo: a jump to 4000 ms, or a retry from
  // there, goes straight to the film.
  const hasDemo = ({ exerciseIndex, currentTime }: ExerciseProgress) =>
    currentTime === 0 && Boolean(exercises[exerciseIndex]?.demo)
  const [demoIndex, setCurrentDemoIndex] = useState(() => (hasDemo(start) ? start.exerciseIndex : undefined))
  const [isPaused, setIsPaused] = useState(false)
  const [isWaiting, setIsWaiting] = useState(true)
  const [isMusicEnabled, setIsMusicEnabled] = useState(true)
  const [isDone, setIsDone] = useState(false)

  // Whoever comes back to the screen, or unlocks the app, starts it again.
  const isSeen = useIsSeen()
  // Set while rendering, so that React draws again with the pause before the children are drawn;
  // the second condition ends that loop.
  if (!isSeen && !isPaused) setIsPaused(true)
  // Whoever has fallen asleep after it finds their phone locked.
  useKeepAwake(!isPaused && !isDone)

  const exerciseIndex = usePlayhead(playhead, (shown) => shown.exerciseIndex)
  const exercise = exercises[exerciseIndex]!
  const demo = demoIndex === undefined ? null : exercises[demoIndex]?.demo
  // Holds the film and the music back and hides controls and loader, while `isPaused` keeps its
  // own value underneath.
  const isCovered = Boolean(demo) || isDone
  const hasMusic = useMusic(exercise, isMusicEnabled && !isPaused && !isCovered, () => setIsPaused(true))

  function track(name: string) {
    // Progress is kept in milliseconds, but events carry seconds: 12500 becomes 12.5.
    const { currentTime, duration } = playhead.shown()
    const times = { currentTime: currentTime / 1000, duration: duration / 1000 }
    trackEvent({ name, properties: { ...trackingData, exerciseId: exercise.id, ...times } })
  }
  const trackStart = useEffectEvent(() => track('video_started'))
  useEffect(() => trackStart(), [])

  const giveUp = useEffectEvent(() => on.onFailure(new Error('The film stands still'), playhead.shown()))
  // Counts one unbroken wait: when `isWaiting` or `isCovered` changes, the timer is cleared, so
  // two waits of 20 seconds with some film between them don't add up to a failure.
  useEffect(() => {
    if (!isWaiting || isCovered) return
    const timer = setTimeout(() => giveUp(), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [isWaiting, isCovered])

  // Plays on from the target, even if the film was paused before. When a demo comes first, the
  // film already loads beneath it.
  function open(target: ExerciseProgress) {
    setCurrentDemoIndex(hasDemo(target) ? target.exerciseIndex : undefined)
    seekToProgress(target)
    setIsPaused(false)
  }

  function followProgress(progress: ExerciseProgress) {
    const { exerciseIndex: index, duration } = progress
    // Handing back the same array for a known length spares a redraw of the whole session at every
    // report, which comes four times a second.
    setDurations((known) =>
      known[index] === duration ? known : known.map((one, at) => (at === index ? duration : one)),
    )
    playhead.report(progress)
  }

  function handleExerciseEnd(progress: ExerciseProgress) {
    // Reported first, so that `video_completed` carries the full length as its time. With two
    // exercises, the end of index 0 opens index 1, and the end of index 1 finishes the session.
    playhead.report(progress)
    const next = progress.exerciseIndex + 1
    if (next < exercises.length) return open(startOf(durations, next))
    track('video_completed')
    setIsDone(true)
    if (!program || !task) on.onComplete()
  }

  return (
    <>
      <HealthProgramExerciseVideoPlayer
        ref={film}
        {...{ exercises, playhead }}
        isPaused={isPaused || isCovered}
        isAccompanied={hasMusic && isMusicEnabled}
        onProgress={followProgress}
        onEnd={handleExerciseEnd}
        onStopped={() => setIsPaused(true)}
        onWaiting={setIsWaiting}
        onError={(error) => on.onFailure(error, playhead.shown())}
      />
      {isWaiting && !isCovered && (
        <Box sx={{ position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' }}>
          <Loader color="white" />
        </Box>
      )}
      {!isCovered && (
        <HealthProgramExerciseControls
          {...{ exercises, durations, playhead, isPaused, isMusicEnabled }}
          onPlay={() => {
            track('video_started')
            setIsPaused(false)
          }}
          onPause={() => {
            track('video_paused')
            setIsPaused(true)
          }}
          onWillSeek={(target) => {
            // While the finger drags, a rough picture will do and the film stays paused; `open`
            // then seeks exactly and plays on.
            seekToProgress(target, true)
            setIsPaused(true)
          }}
          onSeek={open}
          onMusicToggled={exercise.musicTrack ? () => setIsMusicEnabled(!isMusicEnabled) : undefined}
        />
      )}
      {demo && (
        <HealthProgramExerciseDemoOverlay
          key={demoIndex}
          demo={demo}
          onStart={() => {
            setCurrentDemoIndex(undefined)
            // Leaving the app during the demo sets the pause too, so removing the demo alone might
            // not start the film.
            setIsPaused(false)
          }}
        />
      )}
      {isDone && program && task && (
        <HealthProgramExerciseDoneOverlay
          {...{ program, task }}
          onComplete={on.onComplete}
          onRestart={() => {
            setIsDone(false)
            open(startOf(durations, 0))
          }}
        />
      )}
    </>
  )
}
