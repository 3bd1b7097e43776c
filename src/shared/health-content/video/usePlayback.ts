/*
 * Keeps the state of one film and splits it in two: controls for the buttons, and a surface of
 * callbacks for the player itself. Buttons only ask the player to act; whether it is paused
 * follows from what the player reports back, or from an error. While it plays, a timer reads the
 * position, which feeds the displayed time, the progress report and the caller. Leaving the screen
 * or locking the app pauses the film.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useInterval, useIsBehindLock } from '@/foundation/hooks'
import type { VideoHandle } from '@/platform/videoPlayer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useVideoProgress } from './useVideoProgress'
import type { VideoPlayerEvent, VideoPlayerProps } from './VideoPlayer'

/** Holds how a film stands, and tells the caller and the tracking of each turn. Times are in seconds. */
export function usePlayback(props: VideoPlayerProps) {
  const { trackEvent } = useTracking()
  const video = useRef<VideoHandle>(null)
  const [isPaused, setIsPaused] = useState(true)
  const [isLoading, setIsLoading] = useState(true)
  const [currentTime, setCurrentTime] = useState(0)
  const [duration, setDuration] = useState<number>()
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setHasFailed] = useState(false)
  // A ref, because only the next press of play needs it and nothing drawn depends on it.
  const hasEnded = useRef(false)
  const progress = useVideoProgress(props.onMaxProgress)
  const isLocked = useIsBehindLock()
  const mayPlay = useIsRouteFocused() && !isLocked

  const track = (name: string) =>
    trackEvent({
      name,
      properties: {
        ...props.trackingData,
        currentTime,
        duration,
        percentCompleted: duration ? currentTime / duration : undefined,
      },
    })
  const tell = (type: VideoPlayerEvent, length = duration ?? 0) =>
    props.onVideoPlayerEvent?.(type, currentTime, length)

  const onLoadStart = useEffectEvent(() => {
    track('video_started')
    props.onLoadStart?.()
  })
  // Runs on mount and after each retry. The effect event reads the latest props without making
  // them dependencies.
  useEffect(() => onLoadStart(), [attempt])

  function follow() {
    const position = video.current?.position() ?? currentTime
    setCurrentTime(position)
    // Skipped until the length is known; 30 s of 120 s then counts as 0.25.
    if (duration) progress.reach(position / duration)
    props.onProgress?.(position)
  }
  useInterval(follow, isPaused ? null : (props.progressUpdateInterval ?? 250))

  // The system and a headset's keys may start it too.
  useEffect(() => {
    // Since the effect also depends on isPaused, a start from outside is reported by the player
    // and then stopped here.
    if (!mayPlay) video.current?.pause()
  }, [mayPlay, isPaused])

  function seekTo(position: number) {
    hasEnded.current = false
    video.current?.seek(position)
    setCurrentTime(position)
  }

  return {
    attempt,
    hasFailed,
    retry() {
      setHasFailed(false)
      setIsLoading(true)
      setAttempt(attempt + 1)
    },
    controls: {
      isPaused,
      isLoading,
      currentTime,
      duration,
      seekTo(position: number) {
        seekTo(position)
        props.onSeek?.()
      },
      play() {
        track('video_started')
        // Some players stay at the end.
        if (hasEnded.current) seekTo(0)
        video.current?.play()
        tell('resumed')
      },
      pause() {
        track('video_paused')
        video.current?.pause()
        tell('paused')
      },
      onClose:
        props.onClose &&
        (() => {
          track('video_closed')
          props.onClose?.()
          tell('closed')
        }),
    },
    surface: {
      ref: video,
      onWaiting: setIsLoading,
      onLoad(length: number) {
        // A second try goes on where the first broke off.
        const start = duration === undefined ? length * (props.startPct ?? 0) : currentTime
        // A startPct of 0.25 on a 200 s film seeks to 50 s; a start of 0 needs no seek.
        if (start) seekTo(start)
        setDuration(length)
        props.onLoad?.(length)
        // The length is handed over because the new duration state is not visible until the next
        // render.
        tell('started', length)
        if (mayPlay) video.current?.play()
      },
      onPlaying(isPlaying: boolean) {
        setIsPaused(!isPlaying)
        if (isPlaying) return
        // The timer stops with the pause, so one last reading is taken before the remaining
        // progress is settled.
        follow()
        progress.settle()
      },
      onEnd() {
        hasEnded.current = true
        // The last timed reading may fall short of the end, so the full length is recorded
        // explicitly.
        progress.reach(1)
        progress.settle()
        track('video_completed')
        props.onEnd?.()
        tell('completed')
      },
      onError(error: unknown) {
        setHasFailed(true)
        // Also stops the timer that reads the position.
        setIsPaused(true)
        setIsLoading(false)
        props.onError?.(error)
      },
    },
  }
}
