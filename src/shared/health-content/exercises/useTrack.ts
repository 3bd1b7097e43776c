import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useInterval, useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'
import { useIsSeen } from './useIsSeen'

const TICK_MS = 500
/** A line that is lost halfway doesn't always fail: the sound just stops. */
const MOST_STILL_TICKS = 20

interface Options {
  /** It begins by itself. A browser may refuse, and then the member presses play. */
  autoPlay: boolean
  /** Whether its page is ready for the sound. */
  mayStart: boolean
}

/** Plays a track by its address, once, while its screen is seen. Times are in seconds. */
export function useTrack(url: string, { autoPlay, mayStart }: Options) {
  const [attempt, setAttempt] = useState(0)
  const [audio, setAudio] = useState<LoadedAudio>()
  const [hasFailed, setHasFailed] = useState(false)
  const [standsStill, setStandsStill] = useState(false)
  /** Who wants it to play: the member by a press, or the page once it has loaded. */
  const [wish, setWish] = useState<'page' | 'member' | null>(autoPlay ? 'page' : null)
  const [isPlaying, setIsPlaying] = useState(false)
  const [hasStarted, setHasStarted] = useState(false)
  const [isFinished, setIsFinished] = useState(false)
  /** In whole seconds, so that the page is drawn once in each. */
  const [position, setPosition] = useState(0)
  const place = useLatest(position)
  const still = useRef({ at: 0, ticks: 0 })
  const isSeen = useIsSeen()
  const duration = audio?.duration ?? 0

  function fail(error: unknown) {
    Logger.warn('A track could not be played', { error })
    audio?.pause()
    setWish(null)
    setHasFailed(true)
  }
  const failToLoad = useEffectEvent(fail)

  useEffect(() => {
    let loaded: LoadedAudio | undefined
    let isNeeded = true
    let wasPlaying = false
    function onPlaying(playing: boolean) {
      setIsPlaying(playing)
      if (playing) setHasStarted(true)
      // Whatever has stopped it, only the member starts it again.
      else if (wasPlaying) setWish(null)
      wasPlaying = playing
    }
    const onEnd = () => setIsFinished(true)
    const onFailure = (error: unknown) => isNeeded && failToLoad(error)
    audioPlayer.load(url, onPlaying, { onEnd, onFailure }).then((result) => {
      if (!isNeeded) return result.release()
      // After a failure it goes on from where it broke off.
      if (place.current) result.seek(place.current)
      setAudio((loaded = result))
    }, onFailure)
    return () => {
      isNeeded = false
      loaded?.release()
      setAudio(undefined)
      setIsPlaying(false)
    }
  }, [url, attempt, place])

  const refuse = useEffectEvent((error: unknown) => {
    // A browser may want a press first: the play button is still there.
    if (wish === 'page') setWish(null)
    else fail(error)
  })
  useEffect(() => {
    if (!audio || !wish) return
    if (!isSeen) return audio.pause()
    if (!mayStart) return
    // What was refused to the page says nothing of the press that has come since.
    let isLatest = true
    audio.play().catch((error) => isLatest && refuse(error))
    return () => void (isLatest = false)
  }, [audio, wish, isSeen, mayStart])

  useInterval(
    () => {
      const now = audio?.position() ?? 0
      const ticks = now === still.current.at ? still.current.ticks + 1 : 0
      still.current = { at: now, ticks }
      // It may only be slow, and then goes on by itself.
      setStandsStill(ticks > MOST_STILL_TICKS)
      setPosition(Math.floor(now))
    },
    isPlaying ? TICK_MS : null,
  )

  // These stay the same from second to second, and so do the controls.
  const toggle = useCallback(() => {
    if (isPlaying) audio?.pause()
    else if (audio) setWish('member')
    else setWish(wish ? null : 'page')
  }, [audio, isPlaying, wish])
  const seekBy = useCallback(
    (seconds: number) => {
      if (!audio || isFinished) return
      // The last second is always heard, since the end comes by playing.
      const last = audio.duration ? audio.duration - 1 : Infinity
      const target = Math.max(0, Math.min(audio.position() + seconds, last))
      audio.seek(target)
      setPosition(target)
    },
    [audio, isFinished],
  )

  return {
    isStarting: wish !== null && !audio,
    isPlaying,
    hasStarted,
    isFinished,
    hasFailed: hasFailed || standsStill,
    // The sound itself is back at its start.
    position: isFinished ? duration : position,
    duration,
    toggle,
    seekBy,
    async retry() {
      still.current = { at: 0, ticks: 0 }
      setAudio(undefined)
      setHasFailed(false)
      setStandsStill(false)
      setWish('page')
      setAttempt(attempt + 1)
    },
  }
}
