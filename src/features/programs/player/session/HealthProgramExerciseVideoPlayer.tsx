import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { Box } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { Image } from '@/platform/Image'
import { BareVideo, type VideoHandle } from '@/platform/videoPlayer'
import { ExerciseCountdown } from './ExerciseCountdown'
import { ExerciseTime } from './ExerciseTime'
import { usePlayhead, type Playhead } from './playhead'
import { parseTimeAsMillis, type ExerciseProgress } from './progress'

/** A film that is sought to its very end would begin anew instead of ending. */
const END_MS = 100
/** Of the pictures that will do while a finger drags, in seconds. */
const TOLERANCE = 1
const REPORT_MS = 250

export interface SessionFilm {
  /** Done once the picture is there, also when another film had to be loaded for it. */
  seekTo(target: ExerciseProgress, isExact: boolean): Promise<void>
}

interface Props {
  ref: Ref<SessionFilm>
  exercises: HealthProgramExerciseRecord[]
  playhead: Playhead
  isPaused: boolean
  /** Music plays beside it. */
  isAccompanied: boolean
  onProgress(progress: ExerciseProgress): void
  onEnd(progress: ExerciseProgress): void
  /** Not by the member: a call came in, or the browser doesn't let a page begin to sound by itself. */
  onStopped(): void
  onWaiting(isWaiting: boolean): void
  onError(error: unknown): void
}

interface Film {
  isWaiting: boolean
  /** Where it begins, and who waits for that. */
  target: ExerciseProgress
  onThere?(): void
  /** Once it has loaded. */
  duration?: number
}

/** The films of a session, one at a time. The first picture stands still while the member gets ready. */
export function HealthProgramExerciseVideoPlayer({
  ref,
  exercises,
  playhead,
  isPaused,
  isAccompanied,
  onProgress,
  onEnd,
  ...events
}: Props) {
  const video = useRef<VideoHandle>(null)
  const [exerciseIndex, setExerciseIndex] = useState(() => playhead.shown().exerciseIndex)
  const [isLoaded, setIsLoaded] = useState(false)
  /** Nothing once the film has begun, or when it was entered further on. */
  const [secondsHeld, setSecondsHeld] = useState<number>()
  /** What the film's own events need at once. */
  const film = useRef<Film>({ isWaiting: true, target: playhead.shown() })

  const exercise = exercises[exerciseIndex]!
  const secondsToHold = Math.ceil(parseTimeAsMillis(exercise.freezeDuration) / 1000)
  const isHeld = secondsHeld !== undefined && secondsHeld < secondsToHold
  // While it seeks, its end wouldn't count.
  const isSeeking = usePlayhead(playhead, () => playhead.isSeeking())
  const isPlaying = !isPaused && isLoaded && !isHeld && !isSeeking

  const readPosition = () => (video.current?.position() ?? 0) * 1000
  const at = (currentTime: number): ExerciseProgress => ({
    exerciseIndex: film.current.target.exerciseIndex,
    currentTime,
    duration: film.current.duration ?? 0,
  })

  async function moveTo(target: ExerciseProgress, duration: number, isExact: boolean) {
    const fraction = target.duration ? target.currentTime / target.duration : 0
    const position = Math.max(0, Math.min(fraction * duration, duration - END_MS))
    setSecondsHeld(isExact && position === 0 ? 0 : undefined)
    if (position || readPosition()) await video.current?.seek(position / 1000, isExact ? 0 : TOLERANCE)
    onProgress(at(position))
  }

  useImperativeHandle(ref, () => ({
    async seekTo(target, isExact) {
      // Whoever asks may have got this handle before the last change of films.
      const { duration, target: former } = film.current
      if (target.exerciseIndex === former.exerciseIndex && duration !== undefined)
        return moveTo(target, duration, isExact)
      setExerciseIndex(target.exerciseIndex)
      setIsLoaded(false)
      events.onWaiting(true)
      return new Promise((onThere) => void (film.current = { isWaiting: true, target, onThere }))
    },
  }))

  async function begin(seconds: number) {
    const { target, onThere } = film.current
    // A stream may not know its length.
    const duration = seconds * 1000 || target.duration
    film.current.duration = duration
    await moveTo(target, duration, true)
    setIsLoaded(true)
    onThere?.()
  }

  useEffect(() => {
    if (isPlaying) video.current?.play()
    else video.current?.pause()
  }, [isPlaying])
  useInterval(() => onProgress(at(readPosition())), isPlaying ? REPORT_MS : null)
  useInterval(
    () => setSecondsHeld((seconds = 0) => seconds + 1),
    isHeld && isLoaded && !isPaused ? 1000 : null,
  )

  function wait(isWaiting: boolean) {
    film.current.isWaiting = isWaiting
    events.onWaiting(isWaiting)
  }
  function followPlaying(isNowPlaying: boolean) {
    const { duration = 0, isWaiting } = film.current
    // At its end and while it waits for the line, a film also says that it doesn't play.
    if (isPlaying && !isNowPlaying && !isWaiting && readPosition() < duration - END_MS) events.onStopped()
  }
  function end() {
    if (!playhead.isSeeking()) onEnd(at(film.current.duration ?? 0))
  }

  const { width, height, video: source } = exercise.video
  return (
    <Box style={styles.whole}>
      <Image source={null} blurhash={exercise.thumbnail.blurhash} style={StyleSheet.absoluteFill} />
      <Box style={styles.veil} />
      <Box style={[styles.picture, { aspectRatio: width / height }]}>
        <BareVideo
          key={exerciseIndex}
          ref={video}
          uri={source.streamingUrl}
          contentFit="contain"
          isAccompanied={isAccompanied}
          onLoad={begin}
          onDisplay={() => {}}
          onPlaying={followPlaying}
          onWaiting={wait}
          onEnd={end}
          onError={events.onError}
        />
        {exercise.showTime && <ExerciseTime playhead={playhead} />}
        {exercise.showCountdown && (
          <ExerciseCountdown
            text={exercise.countdownText}
            count={secondsToHold}
            second={isHeld ? secondsHeld : undefined}
          />
        )}
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({
  // The colours behind the film stay quiet.
  veil: { position: 'absolute', inset: 0, backgroundColor: '#000000b3' },
  whole: { position: 'absolute', inset: 0, justifyContent: 'center' },
  picture: { width: '100%', maxHeight: '100%' },
})
